namespace QuarnMobile.ProcessViewer.DataProvider;

public static class StaticContainer
{
    // one game to a thread: tests run several side by side
    [ThreadStatic]
    public static IModel? model;
}
