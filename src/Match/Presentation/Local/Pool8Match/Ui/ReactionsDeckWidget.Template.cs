using Common.Core.Hud;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Pool8Match.Ui;

partial class ReactionsDeckWidget
{
    protected override Node Build()
    {
        Original(out _emojiReactionPrefab);
        Original(out _phraseReactionPrefab);
        return HudParts.ReactionsDeck(
            out _reactionsClickRegistrator, out _blockZoneClickRegistrator, out _emojisRoot, out _phrasesRoot, out _showPanelAnimationController);
    }
}
