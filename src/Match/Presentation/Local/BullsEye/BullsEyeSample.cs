using Art.Icons;
using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Client.Core.BullsEye;

/// <summary>What stands above the table of the target game, for the gallery.</summary>
[Original("Samples/BullsEye")]
internal sealed class BullsEyeSample : KelvoBehavior, IExample
{
    private CoreBullsEyeLogoWidget _freeLogo;
    private CoreBullsEyeLogoWidget _paidLogo;
    private CoreBullsEyeRewardsWidget _rewards;

    public void ShowExample()
    {
        _freeLogo.SetLogoType(true);
        _paidLogo.SetLogoType(false);
        _rewards.Fill(
        [
            new() { coreGoodView = new SoftCurrencyCoreGoodView(1500), isCollected = true },
            new() { coreGoodView = new HardCurrencyCoreGoodView(20) },
            new() { coreGoodView = new PveBoosterCoreGoodView(Icons.Sprite("compass"), "+1") },
            new() { coreGoodView = new LootBoxPackCoreGoodView(Icons.Sprite("chest azure"), 3) },
            new() { coreGoodView = new LootBoxCoreGoodView(Icons.Sprite("chest gold"), "Gold") },
        ]);
    }

    protected override Node Build() => Column(Row(New(out _freeLogo), New(out _paidLogo)).Spacing(Space.Wide), New(out _rewards))
        .On(new Room()).Spacing(Space.Margin).Fill();
}
