/*
 * Puts a text in the top left corner of its own canvas and fills it from the debug context of a
 * bot's shot choice. Build creates the text that Show writes to, so it has to run before the first
 * Show.
 */
using Orvex;
using static Orvex.Nodes;

namespace Client.Core.Ai;

/// <summary>Tells on the screen how a bot came to its last shot.</summary>
public sealed class BotDebugOverlay : KelvoBehavior
{
    private Text _text = null!;

    /// <summary>
    /// Replaces the whole text on each call, so nothing of an earlier shot stays behind; a null
    /// context gets a line of its own.
    /// </summary>
    public void Show(HitSelector.Result.DebugContext? context) => _text.text = context == null
        ? "Debug context null"
        : $"Success: {context.isSuccess}\nComplexity: {context.complexity}\n"
            + $"BotRandomValue: {context.botRandomValue}\nBotDifficulty: {context.botDifficulty}";

    protected override Node Build() =>
        Box(Text("", 50).With<Text>(text => text.alignment = Anchor.TopLeft).As(out _text).At(Anchor.TopLeft, 300, -300)).With<Canvas>();
}
