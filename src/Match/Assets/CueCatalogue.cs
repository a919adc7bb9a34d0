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
    private static readonly SKColor _ebony = new(0xFF17120F);
    private static readonly SKColor _silver = new(0xFFD5DCE0);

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
    ];

    private static CueConfig Create(string key, CueLook look)
    {
        Nodes.Original(() => new CueVisualization(look), out var cue);
        Nodes.Original(() => new CuePreview(look), out var preview);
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
            forceControlScale = CuesAsset.CreateForceControlScale(),
        };
    }
}
