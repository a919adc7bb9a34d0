namespace Client.Ui.Views.Goods;

/// <summary>Something that a loot box may hold.</summary>
public abstract class BaseLootBoxRewardView;
