/*
 * Lists the plain signs for buttons and the like by name, each made of SVG path text. Coordinates
 * and pen widths count in a box of 24, which Sign scales to the shorter side of the place it is
 * painted in: at 48 units the scale is 2 and a pen of 3.4 becomes 6.8. Lines are stroked first and
 * faces filled over them.
 */
using Art.Theme;

namespace Art.Icons;

internal static class Signs
{
    /// <summary>
    /// Covers y 10.5 to 21. The bow's ends at y 11 reach just into it, so the filled body joins
    /// them without a gap.
    /// </summary>
    private const string LockBody = "M7 10.500 H17 C18.100 10.500 19 11.400 19 12.500 V19 C19 20.100 18.100 21 17 21 H7 C5.900 21 5 20.100 5 19 V12.500 C5 11.400 5.900 10.500 7 10.500 Z";
    /// <summary>
    /// Shared by sound and mute, so the speaker stays in place when one sign replaces the other and
    /// only the strokes beside it change.
    /// </summary>
    private const string Speaker = "M4 9.500 H7 L11.500 5.200 C12.100 4.600 13 5 13 5.900 V18.100 C13 19 12.100 19.400 11.500 18.800 L7 14.500 H4 C3.400 14.500 3 14.100 3 13.500 V10.500 C3 9.900 3.400 9.500 4 9.500 Z";

    public static readonly (string name, Sign sign)[] all =
    [
        ("plus", Draw("M12 5 V19 M5 12 H19")),
        ("minus", Draw("M5 12 H19")),
        ("check", Draw("M5 12.500 L10 17.300 L19 7.300")),
        ("close", Draw("M6 6 L18 18 M18 6 L6 18")),
        ("back", Draw("M15 5 L8 12 L15 19")),
        ("next", Draw("M9 5 L16 12 L9 19")),
        ("up", Draw("M5 15 L12 8 L19 15")),
        ("down", Draw("M5 9 L12 16 L19 9")),
        ("pull", Draw("M6 6 L12 12 L18 6 M6 12.500 L12 18.500 L18 12.500", pen: 2.8f)),
        ("info", Draw("M12 11 V18.500", "M12 4 A2.100 2.100 0 1 1 11.990 4 Z")),
        ("help", Draw("M8 8.500 C8 3.500 16 3.500 16 8.500 C16 11.500 12 11.500 12 14.500", "M12 17.500 A2 2 0 1 1 11.990 17.500 Z", 3)),
        ("swap", Draw("M4 8.500 H19 L15.500 5 M20 15.500 H5 L8.500 19", pen: 2.6f)),
        ("search", Draw("M10.500 4.500 A6 6 0 1 1 10.490 4.500 Z M15 15 L20 20", pen: 3)),
        ("sound", Draw("M16 9.300 C17.300 10.800 17.300 13.200 16 14.700 M18.800 6.500 C21.700 9.500 21.700 14.500 18.800 17.500", Speaker, 2)),
        ("mute", Draw("M16.500 9.500 L21.500 14.500 M21.500 9.500 L16.500 14.500", Speaker, 2.2f)),
        ("copy", Draw("M9.500 9.500 H19.500 V19.500 H9.500 Z M5 14.500 V5 H14.500", pen: 2.4f)),
        ("lock sign", Draw("M8.300 11 V7.800 C8.300 2.900 15.700 2.900 15.700 7.800 V11", LockBody, 2.4f)),
        ("play", Draw("", "M7 5.200 C7 3.700 8.600 2.800 9.900 3.600 L20 10.300 C21.200 11.100 21.200 12.900 20 13.700 L9.900 20.400 C8.600 21.200 7 20.300 7 18.800 Z")),
        ("endless", Draw("M12 12 C9 6.500 3 7 3 12 C3 17 9 17.500 12 12 C15 6.500 21 7 21 12 C21 17 15 17.500 12 12", pen: 2.6f)),
        ("pause", Draw("M8 6 V18 M16 6 V18", pen: 4)),
        ("time", Draw("M12 2.800 A9.200 9.200 0 1 1 11.990 2.800 Z M12 7.300 V12.300 L15.300 14.300", pen: 2.3f)),
        ("edit", Draw("M5 19 L6 15 L16 5 L19 8 L9 18 Z", pen: 2.4f)),
        ("more", Draw("M5 12 H5.010 M12 12 H12.010 M19 12 H19.010", pen: 4)),
        ("menu", Draw("M4.500 6.500 H19.500 M4.500 12 H19.500 M4.500 17.500 H19.500", pen: 3)),
        ("repeat", Draw("M19 12 A7 7 0 1 1 16 6.300 M16.800 2.800 V6.800 H12.800", pen: 2.6f)),
        ("leave", Draw("M10 4.500 H5 V19.500 H10 M10 12 H20 M16.500 8.500 L20 12 L16.500 15.500", pen: 2.6f)),
    ];

    /// <summary>
    /// Every sign in the table is made here and so gets the same cream. Where a sign is crowded, a
    /// thinner pen than 3.4 is passed to keep its strokes apart.
    /// </summary>
    private static Sign Draw(string lines, string faces = "", float pen = 3.4f) => new(Palette.cream, lines, faces, pen);
}
