/*
 * Checks that deactivating an object in mid-play fails the play and logs one line, or none while
 * the application is restarting.
 */
using Client.StaticContainers;
using Client.Ui;
using Orvex;

namespace Menus.Tests;

public class SafeAnimationControllerTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APlayThatIsCutOffFailsAndIsAFaultUnlessTheGameRestarts(bool isRestarting)
    {
        var engine = new Engine();
        var faults = new List<LogLine>();
        engine.log.onLine += faults.Add;
        var controller = new SceneObject("animated").AddComponent<SafeAnimationController>();
        var play = controller.Play(controller.Clip(1));
        engine.Step();
        if (isRestarting)
            ApplicationStaticContainer.SetApplicationRestarting();

        controller.sceneObject.SetActive(false);
        // The restarting flag is static and would carry over into other tests, so it is cleared
        // before the asserts can throw.
        ApplicationStaticContainer.Reset();

        Assert.True(play.isFailed);
        Assert.Equal(isRestarting ? 0 : 1, faults.Count);
    }
}
