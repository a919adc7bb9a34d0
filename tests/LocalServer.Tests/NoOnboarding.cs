namespace LocalServer.Tests;

/// <summary>New accounts begin as if their first hour lay behind them.</summary>
public sealed class NoOnboarding : Feature, IHoldsBack<Onboarding>
{
    public bool isHoldingBack => true;
}
