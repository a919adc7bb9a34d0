namespace QuarnMobile.Letterforge.Helpers;

public static class GradientNames
{
    public static readonly GradientName RareCards = new("RareCardsGradient");
    public static readonly GradientName EpicCards = new("EpicCardsGradient");
}
