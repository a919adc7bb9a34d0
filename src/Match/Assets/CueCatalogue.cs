/*
 * Describes each cue by a key and a look, and turns the pair into a full configuration. The list
 * in Create names only the colours that a cue sets itself; the private Create then makes the cue
 * for the table, its preview, the big picture and the icon from that one look. Aim prediction and
 * force scale come from CuesAsset and CueFormulas without regard to the look, so they don't set
 * one cue apart from another here.
 */
using Art.Icons;
using Art.Table;
using Art.Theme;
using Common.Core.Visualizers.Cue;
using Core.Configs.Cues;
using Orvex;
using SkiaSharp;

namespace Common.Core.Configuration.Assets;

/// <summary>The looks of all cues. What each can do is up to the server.</summary>
internal static class CueCatalogue
{
    /// <summary>
    /// Colours are written as alpha, red, green, blue. The leading FF makes them opaque; without it
    /// the alpha would be 0 and the part invisible.
    /// </summary>
    private static readonly SKColor _ebony = new(0xFF17120F);
    private static readonly SKColor _silver = new(0xFFD5DCE0);

    /// <summary>
    /// A part that isn't named keeps the value CueLook gives it, so a change of those defaults
    /// shows on each cue that leaves the part out: HarbourCue, for one, sets no shaft, ring or tip.
    /// </summary>
    public static CueConfig[] Create() =>
    [
        Create("HouseCue", CueLook.club),
        Create("HarbourCue", new() { butt = new(0xFF1F4D66), points = Palette.cream, wrap = new(0xFF12202A) }),
        Create("JuniperCue", new() { butt = new(0xFF1E5A43), points = new(0xFFDCE7C8), wrap = new(0xFF14251E) }),
        Create("CherryCue", new() { butt = new(0xFF7A2331), points = new(0xFFF3D9C2), wrap = new(0xFF2A1216) }),
        Create("EmberCue", new() { butt = new(0xFFB5481C), points = Palette.honey, wrap = _ebony, tip = new(0xFF8E2430) }),
        Create("NightTrainCue", new() { shaft = new(0xFFCBB594), butt = new(0xFF1B2350), points = _silver, ring = _silver, wrap = _ebony }),
        Create("LanternCue", new() { shaft = new(0xFFEBCB95), butt = new(0xFF5A2F6E), points = Palette.honey, wrap = new(0xFF241430) }),
        Create("AuroraCue", new() { shaft = new(0xFFE9DDC8), butt = new(0xFF0E6E6A), points = new(0xFFB48CF2), ring = _silver, wrap = new(0xFF0A2A33) }),
        Create("MasterCue", new() { shaft = new(0xFFD9AE6C), butt = _ebony, points = Palette.brass, ring = Palette.brass, wrap = new(0xFF3B0F17) }),
        Create("MapleCue", new() { shaft = new(0xFFF0DAB0), butt = new(0xFFB9803C), points = new(0xFF4A2A17), wrap = new(0xFF5B3A22) }),
        Create("CopperCue", new() { butt = new(0xFF9A5230), points = new(0xFF6FC7B2), ring = new(0xFFE8A06A), wrap = new(0xFF1F2E2C), tip = new(0xFF2F9C86) }),
        Create("VelvetCue", new() { shaft = new(0xFFE6C79C), butt = new(0xFF8C1F5A), points = new(0xFFF7C9DD), wrap = new(0xFF33091F), tip = new(0xFFB03570) }),
        Create("DaybreakCue", new() { shaft = new(0xFFF4E3C3), butt = new(0xFFF08A4B), points = new(0xFFFFE9A8), ring = Palette.cream, wrap = new(0xFF4C6FA5) }),
        Create(
            "CometCue",
            new() { shaft = new(0xFF2B3340), butt = new(0xFF1560BD), points = new(0xFF9FE6FF), ring = _silver, wrap = new(0xFF0A1226), tip = new(0xFF5FD0F5) }),
        Create("RegentCue",
            new() { shaft = new(0xFFEFD9AE), butt = new(0xFFF1EADA), points = Palette.brass, ring = Palette.brass, wrap = new(0xFF20306B), end = Palette.brass }),
        Create("CarouselCue",
            new() { shaft = new(0xFFF2DDB8), butt = new(0xFFD8343F), points = Palette.cream, ring = Palette.honey, wrap = new(0xFF177A86), tip = Palette.honey }),
    ];

    /// <summary>
    /// The key serves as the cue's name and as the key of its text, so renaming a cue means
    /// renaming its text as well.
    /// </summary>
    private static CueConfig Create(string key, CueLook look)
    {
        // Both nodes need the look in their constructors, hence the factories; the nodes without
        // arguments in CoreConfigurationAsset do without one. Their scene objects become the
        // prefabs below.
        Nodes.Original(() => new CueVisualization(look), out var cue);
        Nodes.Original(() => new CuePreview(look), out var preview);
        // The square icon knows only the butt's colour, so two cues with the same butt would have
        // the same icon, whatever their other parts. The big picture is drawn from the whole look.
        return new CueConfig
        {
            name = key,
            viewConfig = new()
            {
                localizationKey = key,
                imageBig = CuePreview.CreatePicture(look),
                squareIcon = new CueIcon(look.butt).ToSprite(),
                cuePreviewPrefab = preview.sceneObject,
                cueCorePrefab = cue.sceneObject,
            },
            predictConfig = CuesAsset.CreatePredict(),
            forceControlScale = CueFormulas.CreateForceControlScale(),
        };
    }
}
