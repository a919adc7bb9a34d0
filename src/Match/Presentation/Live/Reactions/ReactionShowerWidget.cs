using System.Collections;
using Common.Core.Hud;
using Orvex;
using QuarnMobile.Ui.AnimationController;

namespace Common.Core.Pool8.UI;

/// <summary>Shows what a player says.</summary>
public sealed class ReactionShowerWidget(bool isMirrored) : KelvoBehavior
{
    private SimpleAnimationController _showAnimationController;
    private Image _emojiReactionImage;
    private Text _phraseReactionText;

    public void Prepare() => _showAnimationController.SetNormalizedTimeWithStop(0);

    public void Fill(Context context)
    {
        Show(_emojiReactionImage, context.emojiContext != null);
        Show(_phraseReactionText, context.phraseContext != null);
        if (context.emojiContext != null)
            _emojiReactionImage.sprite = context.emojiContext.emojiIcon;
        if (context.phraseContext != null)
            _phraseReactionText.text = context.phraseContext.localizedPhrase;
    }

    public IEnumerator ShowReaction(Context context)
    {
        Fill(context);
        Prepare();
        _showAnimationController.Play(1);
        while (_showAnimationController.isPlaying)
            yield return null;
    }

    protected override Node Build() => HudParts.Bubble(isMirrored, out _emojiReactionImage, out _phraseReactionText, out _showAnimationController);

    /// <summary>With the room around it.</summary>
    private static void Show(Graphic content, bool isShown) => content.sceneObject.parent!.SetActive(isShown);

    public class Context
    {
        /// <summary>None for a phrase.</summary>
        public EmojiContext? emojiContext;

        /// <summary>None for an emoji.</summary>
        public PhraseContext? phraseContext;

        public class EmojiContext
        {
            public Sprite emojiIcon = null!;
        }

        public class PhraseContext
        {
            public string localizedPhrase = "";
        }
    }
}
