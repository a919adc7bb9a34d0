/*
 * Gives the sorting orders of what is drawn on the table, from the pocket light at 10 up to the
 * effects at 80.
 */
namespace Common.Core.Visualizers;

/// <summary>What lies over what on the table.</summary>
internal static class TableLayers
{
    public const int PocketLight = 10;
    public const int Target = 15;
    public const int DragZone = 20;
    public const int BackLines = 30;
    /// <summary>
    /// The glow lies between the back lines at 30 and the front lines at 32, so these three must
    /// stay in order.
    /// </summary>
    public const int LineGlow = 31;
    public const int FrontLines = 32;
    public const int Marks = 35;
    public const int Shadows = 40;
    public const int CueShadow = 45;
    public const int Balls = 50;
    public const int BallOverlays = 55;
    public const int Hand = 60;
    public const int Cue = 70;
    public const int Effects = 80;
}
