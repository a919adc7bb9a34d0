namespace Client.Ui.Views.Goods;

/// <summary>Several contents shown as one.</summary>
public class PackedLootBoxRewardView : BaseLootBoxRewardView
{
    public BaseLootBoxRewardView[] views;
}
