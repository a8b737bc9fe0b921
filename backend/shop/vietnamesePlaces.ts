/** A part of the country's places, enough to choose from: city, district, wards. */
const places: Record<string, Record<string, string[]>> = {
  'Hà Nội': {
    'Ba Đình': ['Cống Vị', 'Điện Biên', 'Kim Mã', 'Ngọc Hà', 'Thành Công'],
    'Cầu Giấy': ['Dịch Vọng', 'Mai Dịch', 'Nghĩa Đô', 'Trung Hoà', 'Yên Hoà'],
    'Hoàn Kiếm': ['Cửa Đông', 'Hàng Bạc', 'Hàng Trống', 'Lý Thái Tổ', 'Tràng Tiền'],
    'Tây Hồ': ['Bưởi', 'Nhật Tân', 'Quảng An', 'Thụy Khuê', 'Xuân La'],
  },
  'Hồ Chí Minh': {
    'Quận 1': ['Bến Nghé', 'Bến Thành', 'Cầu Ông Lãnh', 'Đa Kao', 'Tân Định'],
    'Quận 3': ['Phường 1', 'Phường 4', 'Phường 9', 'Võ Thị Sáu'],
    'Quận 7': ['Bình Thuận', 'Phú Mỹ', 'Tân Hưng', 'Tân Phong', 'Tân Phú'],
    'Bình Thạnh': ['Phường 12', 'Phường 19', 'Phường 22', 'Phường 25'],
    'Thủ Đức': ['An Phú', 'Hiệp Phú', 'Linh Trung', 'Thảo Điền', 'Thủ Thiêm'],
  },
  'Đà Nẵng': {
    'Hải Châu': ['Bình Hiên', 'Hải Châu I', 'Hải Châu II', 'Thạch Thang'],
    'Ngũ Hành Sơn': ['Hoà Hải', 'Hoà Quý', 'Khuê Mỹ', 'Mỹ An'],
    'Sơn Trà': ['An Hải Bắc', 'Mân Thái', 'Phước Mỹ', 'Thọ Quang'],
  },
  'Cần Thơ': {
    'Ninh Kiều': ['An Cư', 'An Khánh', 'Cái Khế', 'Tân An', 'Xuân Khánh'],
    'Cái Răng': ['Hưng Phú', 'Hưng Thạnh', 'Lê Bình', 'Phú Thứ'],
  },
  'Hải Phòng': {
    'Hồng Bàng': ['Hoàng Văn Thụ', 'Minh Khai', 'Phan Bội Châu', 'Sở Dầu'],
    'Lê Chân': ['An Biên', 'An Dương', 'Cát Dài', 'Vĩnh Niệm'],
  },
};

/**
 * Turns the nested table into three flat ones. Districts are looked up by city, but wards by
 * district alone: `district['Cần Thơ']` gives Ninh Kiều and Cái Răng, and `ward['Cái Răng']` its
 * four wards. A district's name must therefore be unique in the whole table, or the later city's
 * wards replace the earlier one's. The empty object comes first in the merge because
 * `Object.assign` writes into its first argument, which would otherwise be the first city's own
 * entry.
 */
export const vietnamesePlaces = {
  city: Object.keys(places),
  district: Object.fromEntries(
    Object.entries(places).map(([city, districts]) => [city, Object.keys(districts)]),
  ),
  ward: Object.assign({}, ...Object.values(places)) as Record<string, string[]>,
};
