import { useEffect, useRef, useState } from 'react';
import { Image, Pressable, Text, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { uploadImage } from '@/core/requests/uploadImage';
import { onTap, schedule } from '@/platform/notifications/localNotifications';
import { PhoneCamera } from '@/platform/camera/PhoneCamera';
import type { PhoneCameraRef } from '@/platform/camera/PhoneCamera';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { showSystemAlert } from '@/platform/screen/systemAlert';

const Button = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.button}>
    <Text style={styles.buttonText}>{title}</Text>
  </Pressable>
);

const PhotoRoundTrip = () => {
  const camera = useRef<PhoneCameraRef>(null);
  const [isReady, setIsReady] = useState(false);
  const [address, setAddress] = useState<string>();
  const takeAndSend = async () => {
    const photo = await camera.current?.takePhoto();
    if (!photo) return;
    const key = `images/development/${Date.now()}.jpeg`;
    const [uploaded] = await uploadImage({ [key]: photo.uri });
    setAddress(uploaded?.signedUrl);
  };
  return (
    <View style={styles.part}>
      <View style={styles.picture}>
        <PhoneCamera
          ref={camera}
          side="front"
          style={styles.camera}
          onReady={() => setIsReady(true)}
        />
      </View>
      {isReady && <Button title="Take and send a photo" onPress={() => void takeAndSend()} />}
      {address !== undefined && (
        <Image
          source={{ uri: address }}
          accessibilityLabel="The photo sent"
          style={styles.picture}
        />
      )}
    </View>
  );
};

const Reminder = () => {
  const [tapped, setTapped] = useState('');
  useEffect(() => onTap(({ title }) => setTapped(title)), []);
  const remind = () =>
    schedule({
      id: '1',
      title: 'Time for your aligners',
      body: 'Put them back in to stay on track.',
      data: { type: 'HABIT-REMINDER' },
      date: new Date(Date.now() + 1000),
    });
  return (
    <View style={styles.part}>
      <Button title="Remind me in a second" onPress={() => void remind()} />
      <Text style={styles.text}>{tapped && `Tapped: ${tapped}`}</Text>
    </View>
  );
};

const Question = () => {
  const [answer, setAnswer] = useState('');
  const ask = () =>
    showSystemAlert({
      title: 'Switch to your next set?',
      message: 'Your current set is on for 7 days.',
      buttons: [
        { text: 'Not yet', style: 'cancel', onPress: () => setAnswer('Not yet') },
        { text: 'Switch', onPress: () => setAnswer('Switch') },
      ],
    });
  return (
    <View style={styles.part}>
      <Button title="Ask me" onPress={ask} />
      <Text style={styles.text}>{answer && `Answered: ${answer}`}</Text>
    </View>
  );
};

/** What the phone does for the app, each to be tried by itself. */
export const PhoneFacilities = () => (
  <>
    <PhotoRoundTrip />
    <Reminder />
    <Question />
  </>
);

const styles = ScaledSheet.create({
  part: { gap: '12@ms', marginBottom: '24@ms' },
  picture: { height: '180@ms', borderRadius: '12@ms', overflow: 'hidden' },
  camera: { flex: 1 },
  button: {
    minHeight: '48@ms',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '24@ms',
    backgroundColor: Colors.LIGHT_BLUE,
  },
  buttonText: {
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    fontSize: '16@ms',
    color: Colors.WHITE,
  },
  text: { fontFamily: fonts.PRIMARY_FONT_REGULAR, fontSize: '16@ms', color: Colors.JAGUAR },
});
