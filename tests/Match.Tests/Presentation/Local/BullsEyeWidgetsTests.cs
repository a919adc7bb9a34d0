using System.Numerics;
using Client.Core.BullsEye;
using Orvex;

namespace Match.Tests.Presentation.Local;

public class BullsEyeWidgetsTests
{
    private static readonly Sprite _icon = new(Vector2.One, (_, _, _) => { });

    private readonly Engine _engine = new();
    private readonly Node _canvas = new(new SceneObject("canvas"));

    public static TheoryData<BaseCoreGoodView, string> rewards => new()
    {
        { new HardCurrencyCoreGoodView(20), "20" },
        { new SoftCurrencyCoreGoodView(1500), "1 500" },
        { new LootBoxCoreGoodView(_icon, "Gold"), "Gold" },
        { new LootBoxPackCoreGoodView(_icon, 3), "3" },
        { new PveBoosterCoreGoodView(_icon, "+1"), "+1" },
    };

    [Theory]
    [MemberData(nameof(rewards), DisableDiscoveryEnumeration = true)]
    public void ARewardShowsItsIconAndItsWorth(BaseCoreGoodView good, string expected)
    {
        _canvas.Add(Nodes.New(out CoreBullsEyeRewardWidget reward));
        reward.Fill(new() { coreGoodView = good });
        Assert.Equal(expected, reward.GetComponentInChildren<Text>()!.text);
        Assert.NotNull(Assert.Single(reward.GetComponentsInChildren<Image>()).sprite);
        Assert.Equal("CoreBullsEyeRewardWidget: unhandled CoreGoodView ''",
            Assert.Throws<InvalidOperationException>(() => reward.Fill(new())).Message);
    }

    [Fact]
    public void TheLogoTurnsOnceWhenTriesMustBePaidFor()
    {
        _canvas.Add(Nodes.New(out CoreBullsEyeLogoWidget logo));
        var texts = logo.GetComponentsInChildren<Text>();
        _engine.Step();
        logo.SetLogoType(false);
        Step(15);
        Assert.InRange(Alpha(1) + Alpha(2), 0, .9f);
        Step(30);
        Assert.Equal((0, 1), (Alpha(1), Alpha(2)));
        logo.SetLogoType(false);
        _engine.Step();
        Assert.Equal((0, 1), (Alpha(1), Alpha(2)));
        logo.SetLogoType(true);
        _engine.Step();
        Assert.Equal((1, 0), (Alpha(1), Alpha(2)));

        float Alpha(int text) => texts[text].GetComponent<CanvasGroup>()!.alpha;

        void Step(int frames)
        {
            for (var i = 0; i < frames; i++)
                _engine.Step();
        }
    }
}
