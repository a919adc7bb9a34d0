using Common.Core.Components.LeftHanded;
using Common.Core.Processes.UserInputs.Api;

namespace Common.Core.Processes.UserInputs.LeftHanded;

/// <summary>Mirrors the controls for left-handed players.</summary>
public sealed class ViewRefresher
{
    private readonly IControlHandlersWidget _controlHandlersWidget;
    private readonly IModel _leftHandedModel;
    private readonly IEvents _leftHandedEvents;

    public ViewRefresher(IControlHandlersWidget controlHandlersWidget, IModel leftHandedModel, IEvents leftHandedEvents)
    {
        _controlHandlersWidget = controlHandlersWidget;
        _leftHandedModel = leftHandedModel;
        _leftHandedEvents = leftHandedEvents;
        _leftHandedEvents.onLeftHandedChangedExternal += Refresh;
    }

    public void Deinitialize() => _leftHandedEvents.onLeftHandedChangedExternal -= Refresh;

    private void Refresh() => _controlHandlersWidget.SetLeftHanded(_leftHandedModel.isLeftHanded);
}
