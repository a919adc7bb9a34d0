/*
 * Opens the flying effects menu, waits for that to finish and then services the flights round
 * after round. Effects asked for in the meantime wait in the sequence. The loop has no exit, so it
 * lasts until whoever drives the enumerator stops it.
 */
using System.Collections;
using Common.Scenarios.FrameSkipper;
using Common.Ui.Graphics.FlyingParticles;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Common.FlyingEffects;

/// <summary>Shows the effects that were asked for, as long as the player is logged in.</summary>
public sealed class FlyingEffectsScenario(IMenuManager menuManager, IFlyingEffectsSequenceConsumable flyingEffectsToShowSequence)
{
    public IEnumerator Process()
    {
        var showing = menuManager.StartShowMenu<FlyingEffectsMenu>();
        yield return showing.WaitFinishedProcess();
        yield return LifeCycleProcess(new ActiveFlyingWidgetsHolder(showing.result.menu));
    }

    private IEnumerator LifeCycleProcess(ActiveFlyingWidgetsHolder activeFlyingWidgetsHolder)
    {
        var frameSkipper = new RememberedFrameSkipper();
        while (true)
        {
            frameSkipper.RememberFrame();
            // Ended flights go first, so their widgets are back in the pools before new effects
            // take some.
            activeFlyingWidgetsHolder.ServiceUpdate();
            // Empties the whole queue in one round, including effects that a finish callback has
            // added during the update just above.
            while (flyingEffectsToShowSequence.hasEffectsToShow)
                Start(activeFlyingWidgetsHolder, flyingEffectsToShowSequence.ConsumeEffect());
            yield return frameSkipper.Process();
        }
    }

    private static void Start(ActiveFlyingWidgetsHolder holder, FlyingEffectsSequence.EffectContext effect)
    {
        var flyingParams = new TargetFlyingParticlesParams
        {
            startPosition = effect.startTransform,
            finishPosition = effect.finishTransform,
            particlesCount = effect.itemsCount,
        };
        holder.StartWidgetFlyingAnimation(flyingParams, effect.FlyingEffectType, effect.onFinished, effect.cancellation);
    }
}
