/*
 * Gathers how a cue is shown: a text key, two pictures, and separate objects for menus and the
 * table.
 */
using Orvex;

namespace Core.Configs.Cues;

public class CueViewConfig
{
    public string localizationKey = null!;
    public Sprite imageBig = null!;
    public Sprite squareIcon = null!;

    /// <summary>For menus.</summary>
    public SceneObject cuePreviewPrefab = null!;

    /// <summary>For the table.</summary>
    public SceneObject cueCorePrefab = null!;
}
