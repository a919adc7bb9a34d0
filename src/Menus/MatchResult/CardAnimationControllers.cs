/*
 * Prepares the animation clips for the two cards of a match result and plays them on request.
 * SetUp has to run before anything is played, since it makes the clips from the parts of the card.
 * The Play methods return enumerators that the caller steps through one after another, as all
 * clips of a card share one SafeAnimationController. Rewind uses a clip of its own to hide what
 * the others reveal, so a card can be used for the next result.
 */
using System.Collections;
using Client.Ui.MatchShows;
using Common.CancellationToken;
using Orvex;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Ui.MatchResult;

/// <summary>Plays one clip of the result at a time. A token that is cancelled makes it jump to its end.</summary>
public abstract class ResultClips : CountingSounds
{
    /// <summary>
    /// Looked up on each use and added on the first, so it needs no setup call before the first
    /// Clip.
    /// </summary>
    private SafeAnimationController animationController => GetOrAdd<SafeAnimationController>();

    /// <summary>Hides all that the other clips bring into view.</summary>
    protected Clip rewound => field ??= Clip(1);

    /// <summary>Nothing of the last result is left to see.</summary>
    public void Rewind()
    {
        animationController.SetAnimationClip(rewound);
        animationController.SetNormalizedTimeWithStop(0);
        // a controller that has not started yet would skip it for the clip that follows
        rewound.Apply(0);
    }

    protected Clip Clip(float seconds) => animationController.Clip(seconds);

    /// <summary>
    /// This is an iterator: the clip doesn't start at the call, but when the returned enumerator is
    /// first stepped.
    /// </summary>
    protected IEnumerator PlayAnimation(Clip clip, ICancellationToken token)
    {
        yield return animationController.Play(clip, token).WaitFinishedProcess();
    }
}

/// <summary>The clips of one card.</summary>
public abstract class BaseAnimationController : ResultClips
{
    private Clip _winnerAnimation;
    private Clip _characterAnimation;
    private Clip _softBonusAnimation;
    private Clip _ratingBonusAnimation;
    private Clip _ratingUpAnimation;
    private Clip _ratingDownAnimation;

    public IEnumerator PlayWinnerAnimation(ICancellationToken token)
    {
        // the rays lie behind the other card
        transform.SetAsFirstSibling();
        // Returned rather than yielded, so the card moves back in the order at the call itself,
        // while the clip waits until the enumerator is stepped.
        return PlayAnimation(_winnerAnimation, token);
    }

    public IEnumerator PlayCharacterAnimation(ICancellationToken token) => PlayAnimation(_characterAnimation, token);

    public IEnumerator PlaySoftBonusAnimation(ICancellationToken token) => PlayAnimation(_softBonusAnimation, token);

    public IEnumerator PlayRatingBonusAnimation(ICancellationToken token) => PlayAnimation(_ratingBonusAnimation, token);

    public IEnumerator PlayRatingUpAnimation(ICancellationToken token) => PlayAnimation(_ratingUpAnimation, token);

    public IEnumerator PlayRatingDownAnimation(ICancellationToken token) => PlayAnimation(_ratingDownAnimation, token);

    protected void SetUp(BaseCard card)
    {
        // Whatever a clip below makes appear must be listed here as well, or it would still be
        // visible after a Rewind.
        rewound.Hide(card.rays, card.winnerMark, card.ratingDiff.bonus, card.softDiff.bonus);
        _winnerAnimation = Clip(.6f).Appear(card.winnerMark).Track(value => card.rays.alpha = value, 0, 1);
        _characterAnimation = Clip(.6f).Beat(card.assistant, 0, .4f);
        _softBonusAnimation = CountChips(Clip(.9f), card.softDiff.counter, .2f, .8f).Appear(card.softDiff.bonus);
        // Two counters run over the same span, from .2 to .7 seconds: the card's rating and the
        // amount in the bonus line, so they arrive together.
        _ratingBonusAnimation = CountRating(Clip(.8f), card.ratingCounter, .2f, .7f).Count(card.ratingDiff.counter, .2f, .7f).Appear(card.ratingDiff.bonus);
        _ratingUpAnimation = CountRating(Clip(.6f), card.ratingCounter, 0, .5f).Beat(card.ratingRoot, 0, .6f);
        // The rating shrinks to .88 at .2 seconds and is back at full size at .4. The count ends
        // at .3, while it is still growing back.
        _ratingDownAnimation = CountRating(Clip(.4f), card.ratingCounter, 0, .3f).Track(value => card.ratingRoot.Scale(value), (0, 1), (.2f, .88f), (.4f, 1));
    }
}

public sealed class OpponentAnimationController : BaseAnimationController
{
    /// <summary>
    /// The base must be named: a plain SetUp(card) would pick this overload again and call itself
    /// without end.
    /// </summary>
    internal void SetUp(OpponentCardWidget card) => base.SetUp(card);
}

public sealed class PlayerAnimationController : BaseAnimationController
{
    private Clip _lootBoxAnimationClip;
    private Clip _overLimitLootBoxAnimationClip;
    private Clip _seasonTokensBonusAnimationClip;
    private Clip _accountProgressBonusAnimationClip;

    public IEnumerator PlayLootBoxAnimationClip(ICancellationToken token) => PlayAnimation(_lootBoxAnimationClip, token);

    public IEnumerator PlayOverLimitLootBoxAnimationClip(ICancellationToken token) => PlayAnimation(_overLimitLootBoxAnimationClip, token);

    public IEnumerator PlaySeasonTokensAnimationClip(ICancellationToken token) => PlayAnimation(_seasonTokensBonusAnimationClip, token);

    public IEnumerator PlayAccountProgressBonusAnimationClip(ICancellationToken token) => PlayAnimation(_accountProgressBonusAnimationClip, token);

    internal void SetUp(PlayerCardWidget card)
    {
        base.SetUp(card);
        // Adds to the same clip that the base has filled, so one Rewind hides the parts common to
        // both cards and those of the player alone.
        rewound.Hide(card.rewardLootBox, card.fullSlotLootBox, card.seasonTokensDiff.bonus, card.experienceDiff.bonus);
        _lootBoxAnimationClip = Clip(.6f).Appear(card.rewardLootBox);
        _overLimitLootBoxAnimationClip = Clip(.6f).Appear(card.fullSlotLootBox);
        _seasonTokensBonusAnimationClip = Multiply(card.seasonTokensDiff);
        _accountProgressBonusAnimationClip = Multiply(card.experienceDiff);
    }

    /// <summary>
    /// Tokens and experience count with the same sound and timing as the rating bonus, but move
    /// just the counter of their own line.
    /// </summary>
    private Clip Multiply(BaseCard.Line line) => CountRating(Clip(.8f), line.counter, .2f, .7f).Appear(line.bonus);
}
