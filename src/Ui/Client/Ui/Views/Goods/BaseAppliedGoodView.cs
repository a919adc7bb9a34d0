namespace Client.Ui.Views.Goods;

/// <summary>A good that the server granted, with what the player had before and has now.</summary>
public class BaseAppliedGoodView;
