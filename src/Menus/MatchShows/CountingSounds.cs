/*
 * Ties two looping sounds, one for chips and one for rating, to the span in which a clip runs a
 * counter. CountChips and CountRating add the counting to the clip, with a Play call at begin and
 * a Stop call at end; the public methods can also be called directly. Each sound sits in its own
 * field from Play until Stop.
 */
using Client.StaticContainers;
using Common.Core.Common.Ui.Utilities;
using Orvex;
using QuarnMobile.SoundManager;

namespace Client.Ui.MatchShows;

/// <summary>Something whose clips count chips or club points, and say when that is to be heard.</summary>
public abstract class CountingSounds : KelvoBehavior
{
    private ISound? _loopedStackingChipsSound;
    private ISound? _loopedStackingRatingSound;

    /// <summary>
    /// While a sound is held, ??= skips the right side, so a repeated call does not start a second
    /// loop. If Play returns null, the field stays null and the next call tries again.
    /// </summary>
    public void PlayChipsCounterSound()
        => _loopedStackingChipsSound ??= SoundsConfigContainer.Play(sounds => sounds.softCurrencyCounterChangeSoundName)?.SetLooped(true);

    public void StopChipsCounterSound() => Stop(ref _loopedStackingChipsSound);

    public void PlayRatingCounterSound()
        => _loopedStackingRatingSound ??= SoundsConfigContainer.Play(sounds => sounds.clubsPointsChangeSoundName)?.SetLooped(true);

    public void StopRatingCounterSound() => Stop(ref _loopedStackingRatingSound);

    /// <summary>
    /// Takes the field by ref because it must also be emptied: a stopped sound left there would
    /// keep the ??= in the Play methods from starting a new one. A null sound is accepted, so
    /// stopping twice does no harm.
    /// </summary>
    protected static void Stop(ref ISound? sound)
    {
        sound?.Stop();
        sound = null;
    }

    protected Clip CountChips(Clip clip, BaseCounterAnimationWidget counter, float begin, float end)
        => clip.Count(counter, begin, end).At(begin, PlayChipsCounterSound).At(end, StopChipsCounterSound);

    protected Clip CountRating(Clip clip, BaseCounterAnimationWidget counter, float begin, float end)
        => clip.Count(counter, begin, end).At(begin, PlayRatingCounterSound).At(end, StopRatingCounterSound);
}
