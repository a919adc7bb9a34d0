namespace Common.Ui.Widgets.Prices;

/// <summary>A price in one of the currencies.</summary>
public interface IPriceView;
