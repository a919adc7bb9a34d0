/*
 * Shows the spin control over the match, with a frame and an info widget when a booster helps.
 * Prepare sets the starting hit point and then the booster parts. Later changes of the spin go
 * through the exposed controlSpinWidget, not through this class.
 */
using System.Numerics;
using Common.Core.Common.Ui;
using Common.Core.Ui.ControlHandlers;
using Common.Ui.Buttons;
using Orvex;
using Quarn;
using QuarnMobile.Ui.MenuSystem;

namespace Common.Core.Pool8.UI;

/// <summary>Where the cue hits the ball, and how far a booster lets the player go from its middle.</summary>
public sealed partial class SpinMenu : BaseMenu, IMenu<SpinMenu.Context>
{
    private CoreParametersBoosterSpinInfoWidget _coreParametersBoosterSpinInfoWidget;
    private VertexGradient _spinBuffFrameGradient;
    private UiInputClickRegistrator _closeClickRegistrator;
    private ControlSpinWidget _controlSpinWidget;

    public IUiInputClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public ControlSpinWidget controlSpinWidget => _controlSpinWidget;

    public void Prepare(Context context)
    {
        // Set before the booster check, because the position applies with or without a booster.
        _controlSpinWidget.SetSpinPosition(context.spinPosition);
        var booster = context.spinBooster;
        // Both booster parts are switched together on every call, so a menu used again without a
        // booster doesn't keep the old frame.
        _coreParametersBoosterSpinInfoWidget.sceneObject.SetActive(booster != null);
        _spinBuffFrameGradient.sceneObject.SetActive(booster != null);
        if (booster == null)
            return;
        _coreParametersBoosterSpinInfoWidget.Prepare(booster.coreParametersBoosterSpinInfoWidgetContext);
        _spinBuffFrameGradient.SetGradient(booster.spinBuffFrameGradient, false);
    }

    public override void ShowExample()
    {
        // The point (.4, .3) lies .5 from the middle, halfway to the edge of the unit circle.
        Prepare(new Context { spinPosition = new(.4f, .3f), spinBooster = Examples.spinBooster });
        base.ShowExample();
    }

    public class Context
    {
        /// <summary>Within the unit circle.</summary>
        public Vector2 spinPosition;

        /// <summary>None where no booster helps with spin.</summary>
        public SpinBooster? spinBooster;

        /// <summary>
        /// Groups what the frame and the info widget need, so one null check covers both.
        /// </summary>
        public class SpinBooster
        {
            public Gradient spinBuffFrameGradient = null!;
            public CoreParametersBoosterSpinInfoWidget.Context coreParametersBoosterSpinInfoWidgetContext = null!;
        }
    }
}
