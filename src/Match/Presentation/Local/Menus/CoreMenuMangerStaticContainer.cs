using Common.Core;

namespace Client.Core.Menus;

/// <summary>The match's menu manager for widgets, which nothing is handed to.</summary>
public static class CoreMenuMangerStaticContainer
{
    // one game to a thread: tests run several side by side
    [ThreadStatic]
    private static MenuManager? _instance;

    public static MenuManager? instance => _instance;

    public static void Put(MenuManager menuManager) => _instance = _instance == null
        ? menuManager
        : throw new InvalidOperationException("MenuManager already put");

    public static void Pop() => _instance = _instance == null
        ? throw new InvalidOperationException("Does`t has MenuManager")
        : null;
}
