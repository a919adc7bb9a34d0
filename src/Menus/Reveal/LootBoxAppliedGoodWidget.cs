/*
 * Shows a loot box that drops in, waits, opens and gives out cards. Fill comes first, as it
 * creates the skeleton the other steps play on; then Show, Open, ShowLootBoxCardAnimation for
 * further cards, and Hide. Two kinds of animation work together: clips move, scale and fade the
 * box as a whole, while the skeleton plays its own movements. When a card leaves, the skeleton's
 * event triggers the handler passed in by the caller, which can then go on before the animation
 * ends.
 */
using System.Collections;
using Art.Theme;
using Client.AnimationsHelpers;
using Client.StaticContainers;
using Common.CancellationToken;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.SkelmoAnimation.Helpers;
using QuarnMobile.Ui.AnimationController;
using SkelmoAnimationsLibrary;
using static Orvex.Nodes;

namespace Client.Ui.AppliedGoods;

/// <summary>The box on the stage. It tells the moment at which a card leaves it.</summary>
public sealed class LootBoxAppliedGoodWidget : KelvoBehavior
{
    private const float Size = 460;
    private const float Middle = -220;
    private const float Low = -440;
    private const float LowScale = .54f;

    private SimpleAnimationController _simpleAnimationController;
    private Clip _prepareEmitAnimation;
    private Clip _hideAnimation;
    private Node _lootBox;
    private RectTransform _lootBoxViewRoot;
    private ParticleSystem _openVfx;
    private ParticleSystem _jumpVfx;
    private Skeleton _box;

    public void Fill(Skeleton template)
    {
        // The box of the last reveal is still under the root and would stand there together with
        // the new one.
        _lootBoxViewRoot.DestroyChildren();
        _box = template.Instantiate(_lootBoxViewRoot);
        _box.rect.Stretch();
        sceneObject.SetActive(true);
    }

    public IEnumerator Show(ICancellationToken cancellationToken)
    {
        // Rewinding this clip puts the box back in the middle at full size and full alpha,
        // whatever an earlier Open or Hide left behind.
        _simpleAnimationController.SetAnimationClip(_prepareEmitAnimation);
        _simpleAnimationController.SetNormalizedTimeWithStop(0);
        yield return Finish(Play(LootBoxAnimations.Drop, false, OnLanded), cancellationToken);
        // Not waited for: the loop runs on until another animation takes its place, and its event
        // repeats the landing sound and sparks.
        Play(LootBoxAnimations.Wait, true, OnLanded);
    }

    public IEnumerator Open(AnimationEventHandler cardEventHandler, ICancellationToken cancellationToken)
    {
        // Playing the animation at once ends the waiting loop, and pausing it holds the box closed
        // while the clip moves it down and shrinks it. Only then does the opening run, so the card
        // leaves from the low position.
        var opening = Play(LootBoxAnimations.Open, false, () =>
        {
            SoundsConfigContainer.Play(sounds => sounds.lootBoxOpeningSoundName);
            OnCardLeft(cardEventHandler);
        });
        opening.Pause();
        yield return _simpleAnimationController.PlayAnimationClip(_prepareEmitAnimation, cancellationToken);
        opening.Resume();
        yield return FinishOpen(opening, cancellationToken);
    }

    public IEnumerator ShowLootBoxCardAnimation(AnimationEventHandler cardEventHandler, ICancellationToken cancellationToken)
        => FinishOpen(Play(LootBoxAnimations.Card, false, () => OnCardLeft(cardEventHandler)), cancellationToken);

    public IEnumerator Hide(ICancellationToken cancellationToken)
    {
        yield return _simpleAnimationController.PlayAnimationClip(_hideAnimation, cancellationToken);
        sceneObject.SetActive(false);
    }

    protected override Node Build()
    {
        var light = RevealEffects.Light(1.7f, out var rays);
        _lootBox = Box(
                light,
                Box().Fill().As(out _lootBoxViewRoot),
                RevealEffects.Sparks(1.6f, out _openVfx),
                RevealEffects.Sparks(.8f, out _jumpVfx).At(Anchor.Bottom, 0, Space.Cards))
            .At(Anchor.Center).Pivot(.5f, 0).Size(Size, Size);
        (_openVfx.direction, _openVfx.area) = ((35, 145), new(120, 10));
        (_jumpVfx.direction, _jumpVfx.area, _jumpVfx.burst) = ((0, 180), new(Size / 2, 4), 18);
        var root = Box(_lootBox).Fill().As(out _simpleAnimationController);
        // Moves the box from -220 to -440 and down to .54 of its size while its rays fade out. The
        // alpha track stays at 1 throughout, yet it is needed: Hide ends at 0, and without it the
        // next box would stay invisible.
        _prepareEmitAnimation = _simpleAnimationController.Clip(.25f, "PrepareEmit")
            .Track(value => _lootBox.rect.anchoredPosition = new(0, value), Middle, Low)
            .Track(value => _lootBox.Scale(value), 1, LowScale)
            .Track(value => rays.color = RevealEffects.LightOf(Palette.honey).WithAlpha(value), .4f, 0)
            .Track(value => _lootBox.alpha = value, 1, 1);
        // Starts at the low position where the clip above ends, and sinks 60 further while fading.
        _hideAnimation = _simpleAnimationController.Clip(.2f, "Hide")
            .Track(value => _lootBox.rect.anchoredPosition = new(0, value), Low, Low - 60, ease: Ease.In)
            .Track(value => _lootBox.alpha = value, 1, 0);
        return root;
    }

    /// <summary>
    /// Cancelling ends the wait but does not stop the animation; the callers replace it by playing
    /// the next one.
    /// </summary>
    private static IEnumerator Finish(SkelmoAnimationHandler animation, ICancellationToken cancellationToken)
    {
        while (!animation.isFinished && !cancellationToken.IsCancellationRequested())
            yield return null;
    }

    private IEnumerator FinishOpen(SkelmoAnimationHandler animation, ICancellationToken cancellationToken)
    {
        // Remembered before the wait, to tell afterwards whether this animation is still the one
        // playing. If another has started, or Fill has changed the box, the tracks differ and the
        // idle loop must not cut in.
        var track = _box.tracks[0];
        yield return Finish(animation, cancellationToken);
        // a quick player may have asked for the next card, or the next box, by now
        if (_box.tracks[0] == track)
            _box.Play(LootBoxAnimations.IdleOpen, true, 0);
    }

    /// <summary>Each animation has one event: the box lands, or a card leaves it.</summary>
    private SkelmoAnimationHandler Play(AnimationName animationName, bool loop, Action onEvent)
    {
        var animation = _box.Play(animationName, loop, 0);
        // The event's own data is ignored, so an animation with a second event would call onEvent
        // twice.
        animation.onEventTriggered += _ => onEvent();
        return animation;
    }

    private void OnLanded()
    {
        SoundsConfigContainer.Play(sounds => sounds.lootboxAppearSoundName);
        _jumpVfx.Play();
    }

    /// <summary>
    /// The trigger is what ends the wait in the menu's UntilCardLeaves, so the card can appear
    /// while the sparks still fly.
    /// </summary>
    private void OnCardLeft(AnimationEventHandler cardEventHandler)
    {
        cardEventHandler.Trigger();
        _openVfx.Play();
    }
}
