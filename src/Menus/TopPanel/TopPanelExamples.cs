using Art.Theme;
using Client.Ui.Views;
using Common.AvatarProvider;
using Common.Localization;
using Common.View.Configs;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.LobbyTopMenu;

using Context = LobbyTopMenu.Context;

/// <summary>The panel as different screens have it, for the gallery.</summary>
[Original("Gallery/TopPanels")]
public sealed class TopPanelExamples : KelvoBehavior, IExample
{
    private RectTransform _root;

    internal static Context lobby => new()
    {
        profile = new(
            new() { avatarProvider = new AvatarSpriteProvider(new Common.AvatarSpriteLoader.AvatarSpriteLoader(new AvatarsConfig()), "fox") },
            "Marlowe", false, 23)
        {
            notificationsCount = new() { secondaryNotificationsCount = 1 },
        },
        cuesProgressPoints = new(new() { currentRewardLevel = 7, currentRewardPoints = 35, nextRewardRequiredPoints = 120 }, true),
        clubsPoints = new(new() { points = 1286, nextMilestoneRequiredPoints = 1500, availableToCollectRewards = 2, displayBadge = true }, true),
        softCurrency = new(12450, true),
        hardCurrency = new(348, true),
        mail = new(new() { primaryNotificationsCount = 2 }),
    };

    public void ShowExample()
    {
        var time = new CountdownTimerContext { timeLeftProvider = new ConstantDataProvider<TimeSpan>(TimeSpan.FromSeconds(760)) };
        var screen = new Context
        {
            backButton = new(),
            currentMenuName = new(Texts.Get("SelectEventMenuName")),
            softCurrency = new(987654, false),
            hardCurrency = new(0, false),
        };
        Context[] examples =
        [
            lobby,
            lobby with { profile = lobby.profile! with { playerName = "Wilhelmina Womba", nicknameIsGolden = true }, mail = null },
            screen with { clubsPoints = lobby.clubsPoints! with { isButtonActive = false }, cuesProgressPoints = lobby.cuesProgressPoints },
            screen with { pveEnergy = new(new Context.PveEnergy.TicketsMode(5, 5, null), true) },
            screen with { pveEnergy = new(new Context.PveEnergy.TicketsMode(3, 5, time), true) },
            screen with { pveEnergy = new(new Context.PveEnergy.TicketsMode(0, 5, time), true) },
            screen with { pveEnergy = new(new Context.PveEnergy.FreePeriodMode(time), false) },
        ];
        foreach (var example in examples)
        {
            new Node(_root.sceneObject).Add(Box(New(out LobbyTopMenu menu)).Height(TopPanelHeight));
            menu.ShowExample();
            menu.Prepare(example);
        }
    }

    protected override Node Build() => Column().Stretch().Fill().On(new Room()).As(out _root);
}
