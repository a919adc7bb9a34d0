/*
 * Holds a start clip and a finish clip on one animation controller and plays, poses or rewinds
 * them. SetUp has to run first, since it creates both clips; AddStakes then adds the pot and the
 * chips, and only after that are the clips played. The start runs as a coroutine that can be
 * cancelled, the finish as a plain clip whose first events silence the looped search sound and
 * play the one for a found opponent.
 */
using System.Collections;
using Client.AnimationsHelpers;
using Client.StaticContainers;
using Client.Ui.MatchShows;
using Common.CancellationToken;
using Common.Core.Common.Ui.Utilities;
using Common.Helpers;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.AnimationController;

namespace Client.Ui.SearchOpponent;

/// <summary>Plays the two halves of a search: the cards come in, and the opponent is found and the stakes go into the pot.</summary>
public sealed class SearchAnimationWidget : CountingSounds
{
    /// <summary>
    /// Seconds within the finish clip. With stakes the clip lasts 2, so the flight from 1 to 1.9
    /// ends just before it does.
    /// </summary>
    private const float StakesBegin = 1;
    private const float StakesEnd = 1.9f;

    private SimpleAnimationController _animationController;
    private Clip _startAnimation;
    private Clip _finishAnimation;
    /// <summary>
    /// Handed over by PlayFinishAnimation and stopped by the finish clip's event at time 0.
    /// </summary>
    private ISound? _loopedSearchingOpponentSound;

    /// <summary>For templates, which add their tracks to the two clips.</summary>
    public (Clip start, Clip finish) SetUp(bool hasStakes)
    {
        _animationController = GetOrAdd<SimpleAnimationController>();
        _startAnimation = _animationController.Clip(1, "start").At(.2f, PlayVsAppearSound);
        // Both events lie at 0 and are added in this order: first the search sound stops, then the
        // found sound plays. Without stakes the clip needs only .6 seconds, as there is no pot to
        // fill.
        _finishAnimation = _animationController.Clip(hasStakes ? 2 : .6f, "finish").At(0, StopSearchingOpponentSound).At(0, PlayOpponentFoundSound);
        return (_startAnimation, _finishAnimation);
    }

    /// <summary>For templates: lets the pot come, and each stake fly into it.</summary>
    public void AddStakes(Node pot, BaseCounterAnimationWidget potCounter, params (BaseCounterAnimationWidget counter, ChipsStream stream)[] stakes)
    {
        _startAnimation.Hide(pot);
        // The pot counts from 1.3 to 1.9 and the stakes from 1 to 1.6, so the pot starts to grow
        // only when the first chips have had time to cross.
        CountChips(_finishAnimation, potCounter, StakesBegin + .3f, StakesEnd).Appear(pot, .6f).At(.6f, PlayMatchSearchRewardPanelAppearSound);
        foreach (var (counter, stream) in stakes)
            stream.AddTo(_finishAnimation.Count(counter, StakesBegin, StakesEnd - .3f), counter.rect, pot.rect, StakesBegin, StakesEnd);
    }

    /// <summary>Nothing of the last search is left to see.</summary>
    public void Rewind() => Pose(_startAnimation, 0);

    public IAsyncOperation PlayStartAnimation(ICancellationToken cancellationToken) => this.StartOperation(StartProcess(cancellationToken));

    public IAsyncOperation PlayFinishAnimation(ISound loopedSearchingOpponentSound)
    {
        // Stored before the clip starts, because the clip's event at time 0 already reads it.
        _loopedSearchingOpponentSound = loopedSearchingOpponentSound;
        return this.StartOperation(_animationController.PlayAnimationClip(_finishAnimation, new CancellationToken()));
    }

    public void ShowEnd()
    {
        // The start clip's last pose goes first, or whatever only that clip moves would stay where
        // it was.
        _startAnimation.Apply(_startAnimation.length);
        Pose(_finishAnimation, 1);
    }

    public static void PlayVsAppearSound() => SoundsConfigContainer.Play(sounds => sounds.vsAppearSoundName);

    public static void PlayMatchSearchRewardPanelAppearSound() => SoundsConfigContainer.Play(sounds => sounds.matchSearchRewardPanelAppearSoundName);

    public static void PlayOpponentFoundSound() => SoundsConfigContainer.Play(sounds => sounds.opponentFoundSoundName);

    public void StopSearchingOpponentSound() => Stop(ref _loopedSearchingOpponentSound);

    private void Pose(Clip clip, float normalizedTime)
    {
        _animationController.SetAnimationClip(clip);
        _animationController.SetNormalizedTimeWithStop(normalizedTime);
    }

    private IEnumerator StartProcess(ICancellationToken cancellationToken)
    {
        // Rewinding also makes the start clip the current one, and that is what Play then runs.
        Rewind();
        _animationController.Play(1);
        var sound = SoundsConfigContainer.Play(sounds => sounds.startSearchOpponentMenuSoundName);
        while (_animationController.normalizedTime < 1 && !cancellationToken.IsCancellationRequested())
            yield return null;
        // else it would go on by itself when the menu is next shown
        if (_animationController.isPlaying)
            _animationController.Stop();
        // Reached at the clip's end as well as after a cancellation, so the sound does not outlast
        // the animation either way.
        sound?.Stop();
    }
}
