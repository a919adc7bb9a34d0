namespace QuarnMobile.ProcessViewer.DataProvider;

public static class StaticContainer
{
    public static IModel? model;
}
