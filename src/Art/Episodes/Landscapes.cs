/*
 * Draws each scene as a run of strokes on a Scenery, in its space of 1920 by 1080 with y growing
 * downwards. Strokes go from back to front, so a later line covers an earlier one and moving a
 * line changes what hides what. Things made of several shapes are drawn around their own origin
 * inside At, and stripes or shade are cut to an outline by Within. Random places come from the one
 * sequence kept in the Scenery, so adding or removing a draw shifts the later ones of that scene.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Episodes.Scenery;
using static System.FormattableString;

namespace Art.Episodes;

/// <summary>Where the episodes take place, all of them at dusk or later. The middle is left to the host.</summary>
internal static class Landscapes
{
    /// <summary>
    /// Indexed by remainder: Garden takes the first two colours, the wheel in Fair the first four,
    /// and the garlands in Fair run through the whole array. With fewer than four entries the wheel
    /// would read out of range.
    /// </summary>
    private static readonly uint[] _festive = [0xFFC043, 0xFF7A59, 0x5FD6B0, 0xFF8FB8, 0x7FB8FF];

    public static void Bay(Scenery scene)
    {
        scene.Band(0, 660, 0x172C4E, 0x3C4273, 0x9A5B7C, 0xF08A5D, 0xFFCF8A);
        scene.Stars(70, 330);
        scene.Light(570, 610, 620, 0xFFC983, .6f, .7f);
        scene.Disc(570, 606, 96, 0xFFF0C2);
        scene.Cloud(420, 440, 1.3f, 0xFFB48F, .6f);
        scene.Cloud(1130, 330, 1.6f, 0xD98A94, .42f);
        scene.Cloud(1790, 470, 1.1f, 0xFFB48F, .5f);
        scene.Shape("M-20 660 V596 C90 560 190 580 280 626 C330 646 380 652 430 660 Z M900 660 C1020 630 1100 590 1240 612 L1400 660 Z", 0x80527C, 0xA6687F);
        // Starts 4 above the end of the sky at 660, so that the two overlap and no seam shows at
        // the horizon.
        scene.Band(656, 1080, 0xD98577, 0x4A5E88, 0x1E3F5E, 0x132C45);
        // Shares x 570 with the sun, so the reflection has to move with it.
        scene.Glitter(570, 666, 930, 120, 0xFFE2A8);
        Sail(790, 706, .62f);
        Sail(1240, 690, .4f);
        scene.Shape("M1000 924 C1110 912 1190 880 1228 818 C1262 772 1296 722 1350 690 C1390 620 1470 600 1560 604 C1700 596 1800 640 1940 620 V940 H1000 Z", 0x45395C, 0x1B2740);
        scene.Shape("M1350 690 C1390 620 1470 600 1560 604 C1700 596 1800 640 1940 620 V660 C1780 690 1700 640 1560 648 C1470 646 1410 660 1350 690 Z", 0x4F7A66, 0x34554F);
        // The beams leave from the lamp of the tower drawn next: its bulb is at -352 in a group
        // placed at 620, and 620 - 352 = 268. Drawn first, they are covered by the tower at their
        // root. The clip cuts one round glow into two wedges.
        scene.Within("M1560 268 L640 150 L640 350 Z M1560 268 L1960 214 V316 Z", () => scene.Light(1560, 268, 900, 0xFFE9B0, .5f));
        scene.At(1560, 620, 1, () =>
        {
            const string Tower = "M-62 0 L-38 -310 H38 L62 0 Z";
            scene.Shape("M40 4 V-62 H176 V4 Z", 0xE9D2BC, 0xB99C9A);
            scene.Shape("M30 -60 L60 -108 H162 L190 -60 Z", 0xB8402F);
            scene.Shape("M112 -44 h30 v28 h-30 Z", 0xFFD27A);
            scene.Shape(Tower, 0xFFF1DC, 0xE6C7B4);
            // The stripes reach 70 to either side while the tower is at most 62 from its middle,
            // so the clip gives them its slanted edges. The wash then darkens the right side,
            // stripes included.
            scene.Within(Tower, () =>
            {
                scene.Shape("M-70 -250 L70 -272 V-212 L-70 -190 Z M-70 -124 L70 -146 V-84 L-70 -62 Z", 0xE8503A, 0xC63D33);
                scene.Wash("M14 -310 H70 V0 H24 Z", Of(0x33224A, .26f));
            });
            scene.Shape("M-14 0 V-34 A14 14 0 0 1 14 -34 V0 Z M-54 -324 H54 L46 -306 H-46 Z M-42 -378 Q0 -432 42 -378 Z", 0x2B2740);
            scene.Shape("M-30 -378 H30 V-324 H-30 Z", 0xFFE9A8, 0xFFC560);
            scene.Bulb(0, -352, 22, 0xFFE2A0);
        });
        scene.Line("M700 400 q14 -16 28 0 q14 -16 28 0 M772 366 q10 -12 20 0 q10 -12 20 0 M1330 440 q11 -13 22 0 q11 -13 22 0", 4, 0x3B2E55, .8f);
        scene.Band(930, 1080, 0x6B4536, 0x33201F);
        // The planks spread from the middle: a lower end lies 1.35 times as far from 960 as the
        // upper one. The line at 960 runs straight down, the one at 1090 ends at 960 + 130 * 1.35
        // = 1135.5. Invariant keeps the decimal point in the path; a culture that writes a comma
        // would change the numbers.
        for (var x = -600; x < 2600; x += 130)
            scene.Line(Invariant($"M{x} 932 L{960 + (x - 960) * 1.35f} 1080"), 3, 0x24161A, .55f);
        // A rope is as long as the step of 420, so it ends at the next post, which is drawn later
        // and covers that end. The last post is at 1810 and its rope runs off the picture.
        for (var x = 130; x < Width; x += 420)
        {
            scene.Line(Invariant($"M{x} 856 q210 80 420 0"), 7, 0xB58C66);
            scene.Line(Invariant($"M{x} 846 V930"), 34, 0x4A2E28);
        }

        // The origin is near the waterline, with the hull from 10 above it to 20 below, so y sets
        // where the boat floats.
        void Sail(float x, float y, float scale) => scene.At(x, y, scale, () =>
        {
            scene.Shape("M4 -20 V-190 Q70 -100 88 -20 Z M-6 -20 V-150 L-70 -20 Z", 0xFFF1DC, 0xF2B9A0);
            scene.Shape("M-84 -10 H100 L70 20 H-58 Z", 0x3B2E4E);
        });
    }

    public static void Garden(Scenery scene)
    {
        scene.Band(0, 720, 0x0E2F3C, 0x1B5560, 0x4C9383, 0xD5DDA2);
        scene.Stars(90, 420);
        scene.Light(1370, 380, 380, 0xF3F5CF, .42f);
        scene.Disc(1370, 380, 92, 0xFBF8DC);
        scene.Cloud(1270, 450, 1.2f, 0xCDE8CF, .45f);
        scene.Hills(610, 44, 230, 1, 0x4C8F7E, 0x33706A);
        scene.At(560, 610, .9f, () =>
        {
            // Each storey is 82 higher and .17 smaller than the one below, at scales 1, .83 and
            // .66. They have to go upwards: the wall of the second reaches from -132 to -65 and
            // covers the roof tip of the first at -122.
            for (var floor = 0; floor < 3; floor++)
                scene.At(0, -floor * 82, 1 - floor * .17f, () =>
                {
                    scene.Shape("M-62 20 V-60 H62 V20 Z", 0x27494F);
                    scene.Shape("M-36 -42 h22 v34 h-22 Z M14 -42 h22 v34 h-22 Z", 0xFFD27A);
                    scene.Shape("M-122 -70 Q-50 -72 0 -122 Q50 -72 122 -70 Q100 -48 62 -52 H-62 Q-100 -48 -122 -70 Z", 0x17333D);
                });
        });
        scene.Hills(690, 30, 190, 4, 0x2C6E5C, 0x16453F);
        scene.Shape("M260 880 C300 770 700 760 1000 768 C1400 756 1760 790 1740 890 C1700 1010 300 1020 260 880 Z", 0x79B8A4, 0x1F5C62);
        scene.Glitter(1370, 790, 940, 90, 0xF3F5CF, 26);
        scene.Line("M400 836 Q600 690 800 826", 26, 0xB93A32);
        // The rail repeats the curve of the deck 60 higher, and each post rises 64 from about the
        // deck's height at its x, for instance from 756 at x 600, where the curve passes 760.
        // Deck, rail and posts have to change together.
        scene.Line("M400 776 Q600 630 800 766 M404 830 V766 M500 776 V712 M600 756 V692 M700 772 V708 M796 820 V756", 10, 0xE4553D);
        scene.Hills(1000, 26, 160, 2, 0x14483A, 0x0A2A27);
        Tree(130, 900, 1.5f);
        Tree(1760, 850, 1.45f);
        foreach (var (from, to) in new[] { (-20, 900), (900, 1940) })
            scene.Garland(new(from, 170), new(to, 170), 84, 6, index =>
            {
                scene.Light(0, 34, 110, _festive[index % 2], .45f);
                // Flat stretches the lantern to 27 * 1.12 = 30 above and below 34. Its ends are
                // then at 4 and 64, where the caps at 3 and 65 close it.
                scene.Disc(0, 34, 27, _festive[index % 2], flat: 1.12f);
                scene.Light(0, 34, 26, 0xFFF6D0, .95f);
                scene.Line("M-9 3 H9 M-9 65 H9", 6, 0x4A2420);
            });
        for (var i = 0; i < 34; i++)
            scene.Bulb(scene.Between(0, Width), scene.Between(600, 1040), scene.Between(2, 4), 0xEFF59A);

        void Tree(float x, float y, float scale) => scene.At(x, y, scale, () =>
        {
            scene.Line("M0 0 C10 -80 -20 -130 -4 -200 M-4 -120 C30 -150 70 -170 90 -220 M-6 -150 C-40 -170 -70 -190 -86 -226", 20, 0x2F2430);
            // Three layers of blossom, from dark and wide to pale and narrow. Lift raises a layer,
            // takes as much from its half width and takes a quarter of itself from each radius, so
            // the palest spans 102 to either side with discs of 10 to 30.
            foreach (var (color, lift) in new (uint, float)[] { (0xA8507A, 0), (0xDD7C9C, 22), (0xF9B3BF, 48) })
                for (var i = 0; i < 22; i++)
                {
                    var across = scene.Between(-1, 1);
                    // The factor 1 - across * across rounds the crown: a disc in the middle may
                    // rise by up to 76, one at .5 by up to 57 and one at the rim not at all.
                    scene.Disc(across * (150 - lift), -216 - lift - scene.Between(0, 76) * (1 - across * across), scene.Between(22, 42) - lift / 4, color);
                }
        });
    }

    public static void Dunes(Scenery scene)
    {
        scene.Band(0, 740, 0x2E2250, 0x6C3562, 0xC9564F, 0xF79A4E, 0xFFD58A);
        scene.Stars(60, 300);
        scene.Light(620, 520, 640, 0xFFD58A, .55f);
        scene.Disc(620, 520, 150, 0xFFEDB8);
        scene.Cloud(470, 560, 1.5f, 0xF58E5E, .7f);
        scene.Cloud(1500, 280, 1.4f, 0xE0786A, .4f);
        // The order is the depth: the bases overlap, and the small one at 1210 comes last to stand
        // in front of the large one.
        foreach (var (x, scale) in new[] { (1730, 2.3f), (1470, 3.4f), (1210, 1.5f) })
            scene.At(x, 720, scale, () =>
            {
                scene.Shape("M-110 0 L0 -100 L26 0 Z", 0xF5AE62, 0xD97E48);
                scene.Shape("M0 -100 L112 0 H26 Z", 0x9A4A48, 0x7A3A48);
                // Each course stops at the edge between the lit and the shaded face, which runs
                // from 0 at the tip to 26 at the foot. At height 40 it lies at 26 * .6 = 15.6,
                // hence H15.
                scene.Line("M-22 -80 H5 M-44 -60 H10 M-66 -40 H15 M-88 -20 H20", .7f, 0x9A4A48, .45f);
            });
        // A hill swings by at most 1.4 times its height, so this edge never sinks below 706 + 22 *
        // 1.4 = 737 and hides the end of the sky at 740.
        scene.Hills(706, 22, 210, 0, 0xEE9A55, 0xB85C40);
        scene.Hills(800, 44, 270, 3.4f, 0xD97A45, 0x94452F);
        scene.At(520, 850, 1, () =>
        {
            const string Tent = "M-170 0 L-140 -96 Q-50 -116 0 -186 Q50 -116 140 -96 L170 0 Z";
            scene.Light(0, 0, 300, 0xFFC560, .5f, .35f);
            scene.Shape(Tent, 0xFFEACB, 0xE2B48C);
            // The stripes start 4 above the tip and fan out past the hem; the clip trims them to
            // the outline that was just filled.
            scene.Within(Tent, () => scene.Line("M0 -190 L-130 10 M0 -190 L130 10 M0 -190 L-300 10 M0 -190 L300 10", 24, 0x2D7A7C));
            scene.Shape("M-48 0 Q-14 -50 0 -112 Q14 -50 48 0 Z", 0xFFB24A, 0xFFE9A8);
        });
        scene.Hills(950, 50, 330, .6f, 0x9C4A35, 0x4F2428);
        scene.Palm(110, 960, 1.9f, 0x3A1E28, 0x33303A);
        scene.Palm(1730, 900, 1.2f, 0x3A1E28, 0x33303A);
        scene.Palm(1830, 930, 1.65f, 0x3A1E28, 0x33303A);
    }

    public static void Glacier(Scenery scene)
    {
        scene.Band(0, 760, 0x081630, 0x0F2F52, 0x1C5C78, 0x4B9AA2);
        scene.Stars(190, 620);
        foreach (var (y, shift, color) in new (float, float, uint)[] { (300, 2.4f, 0x9A7BFF), (400, 0, 0x54F2B4) })
            for (var x = -10; x < Width; x += 6)
            {
                // The strips are 9 wide at steps of 6, so neighbours overlap by 3 and leave no
                // gaps. A slow and a fast wave move the foot, together by at most 96.
                var foot = y + 70 * MathF.Sin(x / 260f + shift) + 26 * MathF.Sin(x / 90f);
                // Stays between .2 and .48, since the product of two sines lies between -1 and 1.
                var strength = .34f + .14f * MathF.Sin(x / 31f + shift) * MathF.Sin(x / 113f);
                // From top to bottom the strength goes from nothing through a fifth and a half to
                // all of it and back to nothing, so the curtain is brightest near its foot.
                scene.Wash(Invariant($"M{x} {foot} h9 v-260 h-9 Z"), Of(color, 0), Of(color, strength / 5), Of(color, strength / 2), Of(color, strength), Of(color, 0));
            }
        // Height scales the width too: the peak of 390 is 255 * 3.9 = 995 wide. The two tallest
        // come last and cover their neighbours. The water starts at 746 and hides the feet at 750.
        foreach (var (x, height) in new[] { (880, 210), (1200, 250), (120, 290), (1850, 280), (500, 350), (1530, 390) })
            scene.Peak(x, 750, height, 0x5C8DB8, 0x2B5580, 0xE4F4FA);
        scene.Band(746, 1080, 0x69B4BC, 0x25607F, 0x153B5C);
        scene.Glitter(960, 756, 900, 700, 0xB8FFE4, 60);
        scene.Hills(900, 34, 300, 5.2f, 0xD9EEF7, 0x6F9CC4);
        scene.At(540, 900, 1, () =>
        {
            const string Dome = "M-150 0 A150 146 0 0 1 150 0 Q0 30 -150 0 Z";
            scene.Shape(Dome, 0xFFFFFF, 0xA9CBE4);
            scene.Within(Dome, () => scene.Line(
                "M-150 -44 Q0 -18 150 -44 M-130 -92 Q0 -68 130 -92 M-90 0 V-34 M96 0 V-34 M-60 -34 L-54 -82 M60 -34 L54 -82 M0 -80 V-128", 3, 0x7FA9CE));
            scene.Light(0, 20, 220, 0xFFC560, .65f, .4f);
            scene.Shape("M-40 14 V-26 A40 40 0 0 1 40 -26 V14 Z", 0xFF9F3D, 0xFFE9A8);
        });
        foreach (var (x, y, scale) in new[] { (250, 920, 1.1f), (90, 980, 1.8f), (1660, 900, 1.1f), (1830, 960, 1.9f) })
            scene.Pine(x, y, scale, 0x123A4A);
        // Comes last so that the snow falls in front of everything else.
        for (var i = 0; i < 110; i++)
            scene.Disc(scene.Between(0, Width), scene.Between(200, Height), scene.Between(2, 5), 0xFFFFFF, scene.Between(.2f, .7f));
    }

    public static void Fair(Scenery scene)
    {
        scene.Band(0, 820, 0x1E1740, 0x45245F, 0x92397A, 0xF0806E);
        scene.Stars(80, 400);
        Firework(560, 380, 130, 0xFFC043);
        Firework(1150, 300, 84, 0x5FD6B0);
        Firework(250, 330, 70, 0xFF8FB8);
        scene.Hills(760, 24, 120, 1, 0x5A2A62, 0x341B4A);
        scene.At(1530, 500, 1, () =>
        {
            scene.Light(0, 0, 440, 0xFFB07A, .3f);
            scene.Line("M-130 340 L0 0 L130 340", 18, 0x2E1A48);
            // Each ring is two half circles, because an SVG arc that ends where it starts draws
            // nothing.
            scene.Line("M-270 0 A270 270 0 1 0 270 0 A270 270 0 1 0 -270 0 M-170 0 A170 170 0 1 0 170 0 A170 170 0 1 0 -170 0", 7, 0xFBD9C0);
            for (var i = 0; i < 12; i++)
            {
                // The spokes are 30 degrees apart, and the .2 radians keep them all from being
                // level or upright.
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 6 + .2f);
                var color = _festive[i % 4];
                scene.Line(Invariant($"M0 0 L{270 * cos} {270 * sin}"), 4, 0xFBD9C0, .8f);
                scene.Bulb(170 * cos, 170 * sin, 6, 0xFFE2A0);
                // Only the place goes round the wheel; the group itself is not turned, so the
                // cabins hang upright. The first is at (264.6, 53.6) from the hub.
                scene.At(270 * cos, 270 * sin, 1, () =>
                {
                    scene.Shape("M-28 22 Q0 -6 28 22 Z M-28 42 H28 Q28 68 0 68 Q-28 68 -28 42 Z", color);
                    scene.Wash("M-23 22 H23 V42 H-23 Z", Of(0xFFF0C2, .85f));
                });
            }
            scene.Bulb(0, 0, 24, 0xFFC043);
        });
        // Hides the feet of the wheel, which reach down to 500 + 340 = 840.
        scene.Band(830, 1080, 0x5B2C55, 0x22142F);
        Tent(130, 860, .8f, 0x2F86E4);
        Tent(1240, 850, .6f, 0x0F9A70);
        Tent(530, 890, 1.25f, 0xDD2F48);
        // The index starts again in the second span, so both begin with the first colour and end,
        // at index 12, with the third.
        foreach (var (from, to) in new[] { (-20, 960), (960, 1940) })
            scene.Garland(new(from, 160), new(to, 160), 56, 13, index => scene.Shape("M-24 0 H24 L0 54 Z", _festive[index % _festive.Length]));
        scene.Garland(new(-20, 900), new(1940, 900), 70, 26, index => scene.Bulb(0, 8, 8, _festive[index % _festive.Length]));

        void Firework(float x, float y, float radius, uint color)
        {
            scene.Light(x, y, radius * 1.5f, color, .22f);
            // Eighteen rays at 20 degrees fill the circle. The scale of radius / 100 puts the
            // outer dots, drawn at 98, just inside the radius: at 127 for 130.
            for (var i = 0; i < 18; i++)
                scene.At(x, y, radius / 100, () =>
                {
                    scene.Line("M26 0 H50 M62 0 H84", 3.5f, color, .85f);
                    scene.Disc(98, 0, 3.5f, 0xFFF6E4);
                }, i * 20);
        }

        void Tent(float x, float y, float scale, uint color) => scene.At(x, y, scale, () =>
        {
            const string Roof = "M-190 -120 Q-70 -160 0 -270 Q70 -160 190 -120 Q0 -84 -190 -120 Z";
            scene.Light(0, 0, 320, 0xFFC560, .45f, .3f);
            scene.Shape("M-166 0 L-156 -120 H156 L166 0 Z", 0xC9A49C, 0xFBE3C8);
            scene.Wash("M-136 0 V-120 h34 V0 Z M-70 0 V-120 h34 V0 Z M36 0 V-120 h34 V0 Z M102 0 V-120 h34 V0 Z", Of(color).Darker(14), Of(color));
            scene.Shape("M-44 0 Q-10 -44 0 -100 Q10 -44 44 0 Z", 0xFFB24A, 0xFFE9A8);
            // Follows the walls, so that its sagging hem covers their tops at -120.
            scene.Shape(Roof, 0xFFF1DC, 0xF0CDB8);
            scene.Within(Roof, () => scene.Shape("M0 -270 L-230 -90 H-150 Z M0 -270 L-84 -90 H-28 Z M0 -270 L28 -90 H84 Z M0 -270 L150 -90 H230 Z", color));
            scene.Shape("M-2 -266 V-320 L52 -304 L3 -290 V-266 Z", 0xFFC043);
        });
    }

    public static void Observatory(Scenery scene)
    {
        scene.Band(0, 860, 0x090C2A, 0x1A1A52, 0x3B2F7E, 0x8A5AA0);
        scene.Blur("M-100 640 C500 460 1100 260 1900 -80 L2000 80 C1200 380 600 600 -100 760 Z", 130, 0xB79CFF, .36f);
        scene.Stars(520, 900);
        // The corners are listed again for the bulbs below, so a star that moves has to move in
        // both places.
        scene.Line("M1090 250 L1180 214 L1262 262 L1226 340 L1128 330 Z M1262 262 L1356 226", 2, 0xCFC4FF, .5f);
        foreach (var (x, y) in new[] { (1090, 250), (1180, 214), (1262, 262), (1226, 340), (1128, 330), (1356, 226) })
            scene.Bulb(x, y, 4.5f, 0xCFE2FF);
        scene.At(570, 400, 1, () =>
        {
            scene.Light(0, 0, 300, 0xFFC98A, .3f);
            // The ring comes in halves: the upper one goes under the ball and the lower one over
            // it, which makes it seem to pass around. The ball has to stay between the two.
            scene.Line("M-200 0 A200 44 0 0 1 200 0", 16, 0xC79A8A);
            new BallMark(Palette.Ball(5), "5").Paint(scene.canvas, SKRect.Create(-104, -104, 208, 208));
            scene.Line("M-200 0 A200 62 0 0 0 200 0", 16, 0xFBDDB0);
        }, -16);
        foreach (var (x, height) in new[] { (760, 180), (1080, 150), (380, 230), (40, 190) })
            scene.Peak(x, 860, height, 0x5B4C9A, 0x3A3078, 0xCFC4F2);
        scene.Band(850, 1080, 0x6B58A8, 0x2A2460);
        // As x grows by 230, x % 3 runs through 0, 2 and 1, so the clouds sit at 870, 902 and 886
        // in turn. A step divisible by 3 would put them all at one height.
        for (var x = 0; x < 1400; x += 230)
            scene.Cloud(x, 870 + x % 3 * 16, 1.3f, 0xB9A3E4, .7f);
        scene.Shape("M1100 1100 C1200 900 1280 760 1380 690 H1740 C1820 720 1880 780 1940 800 V1100 Z", 0x2E2A66, 0x13123A);
        scene.At(1560, 692, 1, () =>
        {
            scene.Shape("M-150 0 V-130 H150 V0 Z", 0xCFC6E8, 0x8F84BE);
            scene.Shape("M-146 -130 A146 146 0 0 1 146 -130 Z", 0xF6F1FF, 0xA99FD6);
            scene.Shape("M-92 -130 Q-92 -230 -40 -270 L8 -276 Q-36 -226 -36 -130 Z", 0x1E1A4A);
            // The telescope is drawn along x and then turned by -142 degrees, so that it points up
            // and to the left.
            scene.At(-56, -190, 1, () => scene.Shape("M0 -17 H110 V-24 H176 V24 H110 V17 H0 Z", 0xC98A2C, 0xFFD27A), -142);
            scene.Line("M-154 -130 H154", 16, 0x5C4FA0);
            scene.Light(0, -30, 200, 0xFFC560, .35f);
            scene.Shape("M-24 0 V-56 A24 24 0 0 1 24 -56 V0 Z M-110 -86 h36 v44 h-36 Z M74 -86 h36 v44 h-36 Z", 0xFFE2A0, 0xFFB24A);
        });
        scene.Hills(1020, 30, 240, 2, 0x191748, 0x0B0B28);
        foreach (var (x, y, scale) in new[] { (80, 1040, 1.5f), (230, 1050, 1), (1800, 790, .7f), (1330, 790, .55f) })
            scene.Pine(x, y, scale, 0x100F34);
    }
}
