using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Hud;

partial class HudParts
{
    /// <summary>The words of a message, so that beside them the table can be used already.</summary>
    public static Node MessageTouchArea() => Box().Size(900, 180).Name("Skip").With<TouchArea>();
}
