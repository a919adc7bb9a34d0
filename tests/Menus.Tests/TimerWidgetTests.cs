using Art.Theme;
using Client.Ui;
using Common.Localization;
using Orvex;
using QuarnMobile.FileSystemDriver.OrvexResources;
using QuarnMobile.Localization;
using static Orvex.Nodes;

namespace Menus.Tests;

public sealed class TimerWidgetTests : IDisposable
{
    public TimerWidgetTests()
    {
        var resources = new FileSystemDriver();
        var texts = new Localization(new ConfigModel(new LocalizationConfigLoader(resources).Load(), Config.LanguageKey.English), resources).model;
        LocalizationContainer.Put(texts, new TimePostfixes(texts));
    }

    public void Dispose() => LocalizationContainer.Pop();

    [Fact]
    public void ThePlateOfACountdownGoesWithItAndComesBackWithTheNext()
    {
        _ = new Engine();
        var plate = new Node(new SceneObject("plate")).Add(New(static () => new TimerWidget(TextStyle.rowNumber, withRow: true), out var timer));
        Assert.Equal([1, 0, 1], new[] { 1, 0, 5 }.Select(seconds =>
        {
            timer.SetTimeLeft(TimeSpan.FromSeconds(seconds));
            return plate.sceneObject.GetComponent<CanvasGroup>()!.alpha;
        }));
    }
}
