/*
 * Keeps a menu up for as long as a process runs: the public overloads differ only in how they
 * start the show, and the private iterator waits for it, yields the process and then hides the
 * menu with the handler from the result.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;

namespace QuarnMobile.Ui.MenuSystem;

public static class MenuManagerExtensions
{
    /// <summary>Shows a menu, runs a process with it once it stands, and hides it.</summary>
    /// <param name="waitsForHiding">Otherwise it ends as the menu begins to leave.</param>
    public static IEnumerator Run<T, TContext>(this IMenuManager menuManager, TContext context, Func<T, IEnumerator> process, bool waitsForHiding = true)
        where T : BaseMenu, IMenu<TContext>
        => Run(menuManager, () => menuManager.StartShowMenu<T, TContext>(context), process, waitsForHiding);

    public static IEnumerator Run<T>(this IMenuManager menuManager, Func<T, IEnumerator> process, bool waitsForHiding = true)
        where T : BaseMenu, IMenu
        => Run(menuManager, menuManager.StartShowMenu<T>, process, waitsForHiding);

    private static IEnumerator Run<T>(
        IMenuManager menuManager, Func<IAsyncOperation<StartShowAsyncOperationResult<T>>> show, Func<T, IEnumerator> process, bool waitsForHiding)
        where T : BaseMenu
    {
        // Inside an iterator, so the menu is requested when the enumerator first advances, not
        // when Run is called.
        var showing = show();
        yield return showing.WaitFinishedProcess();
        yield return process(showing.result.menu);
        // The process must have hidden the menus it showed on top, since only the current menu is
        // accepted.
        var hiding = menuManager.StartHideCurrentMenu(showing.result.hideMenuHandler);
        if (waitsForHiding)
            yield return hiding.WaitFinishedProcess();
    }
}
