/*
 * Selects the PvE section to show; Home is the default value.
 */
namespace Client.Ui.Views.Pve;

public enum SectionMode
{
    Home,
    Episodes,
}
