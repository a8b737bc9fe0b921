import { people } from '../people';
import { refuse } from '../service';
import type { Service } from '../service';
import { coursesOf } from '../treatments';
import { htmlPage } from './outside/html';

// Two rows of teeth on a parabola; each starts out of place, and is in line at the last aligner.
const viewer = (aligners: number) => `<style>
  #stage { height: 340px; border-radius: 12px; background: #152348; overflow: hidden;
    perspective: 700px; touch-action: none; cursor: grab }
  #jaws { position: relative; top: 50%; left: 50%; width: 0; transform-style: preserve-3d }
  #jaws i { position: absolute; left: -16px; width: 32px; height: 46px; transition: transform .2s;
    border-top: 12px solid #E58F95; border-radius: 5px 5px 11px 11px;
    background: linear-gradient(90deg, #D9D3C5, #FFFDF6 35%, #FFFDF6 65%, #D9D3C5) }
</style>
<div id="stage"><div id="jaws"></div></div>
<p><label>Aligner <output id="shown">1</output> of ${aligners}
<input id="step" type="range" min="1" max="${aligners}" value="1"></label></p>
<small>Drag to turn the teeth.</small>
<script>
  const teeth = Array.from({ length: 24 }, () => jaws.appendChild(document.createElement('i')));
  const place = () => {
    shown.value = step.value;
    const crowded = 1 - (step.value - 1) / Math.max(step.max - 1, 1);
    teeth.forEach((tooth, index) => {
      const isUpper = index < 12;
      const off = Math.sin(index * 2.4) * crowded;
      tooth.style.transform = 'rotateY(' + ((index % 12) - 5.5) * 15 + 'deg) ' +
        'translate3d(0,' + ((isUpper ? -56 : 0) + off * 4) + 'px,' + ((isUpper ? 126 : 118) + off * 9) + 'px) ' +
        'rotateY(' + off * 28 + 'deg) rotateZ(' + ((isUpper ? 0 : 180) + off * 7) + 'deg)';
    });
  };
  let [tilt, turn] = [-8, 0];
  const look = () => (jaws.style.transform = 'rotateX(' + tilt + 'deg) rotateY(' + turn + 'deg)');
  stage.onpointermove = ({ buttons, movementX, movementY }) => {
    if (!buttons) return;
    turn += movementX / 2;
    tilt -= movementY / 2;
    look();
  };
  step.oninput = place;
  place();
  look();
</script>`;

/** The page in which a plan is turned in 3D. Its address is all that it takes to see it. */
export const service: Service = {
  routes: {
    'GET /plans/:id/viewer': ({ params }) => {
      const planned = people()
        .flatMap(coursesOf)
        .flatMap(({ treatment }) => [treatment, treatment.upcoming_treatment])
        .find((treatment) => treatment?.id === params.id);
      return planned
        ? htmlPage('Your plan in 3D', viewer(planned.no_of_aligner))
        : refuse(404, 'There is no such plan');
    },
  },
};
