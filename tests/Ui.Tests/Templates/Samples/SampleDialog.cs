/*
 * Turns the clicks on a plain dialog into two answers, closed or retried, once Build has filled
 * the fields.
 */
using Common.Ui.Buttons;
using QuarnMobile.Ui.MenuSystem;

namespace Ui.Tests.Templates.Samples;

/// <summary>A dialog as all are built.</summary>
public sealed partial class SampleDialog : BaseMenu, IMenu
{
    private UiInputClickRegistrator _closeClick = null!;
    private UiInputClickRegistrator _backgroundClick = null!;
    private UiInputClickRegistrator _leaveClick = null!;
    private UiInputClickRegistrator _retryClick = null!;

    /// <summary>
    /// Leaving counts as closing, the same as the close button or the backdrop.
    /// </summary>
    public bool isClosed => _closeClick.isClicked || _backgroundClick.isClicked || _leaveClick.isClicked;
    public bool isRetried => _retryClick.isClicked;

    public void Prepare() { }
}
