/*
 * Builds a canvas around one box named Menus, filling _rootCanvas and _root.
 */
using Orvex;
using static Orvex.Nodes;

namespace QuarnMobile.Ui.MenuSystem;

partial class MenuFactory
{
    protected override Node Build() => Box(Box().Fill().Name("Menus").As(out _root)).As(out _rootCanvas);
}
