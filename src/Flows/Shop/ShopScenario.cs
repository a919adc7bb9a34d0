/*
 * Opens the shop on a chosen section and keeps it running until the player leaves. The starting
 * section and tab are written to the mode repositories, from which CreateSection picks the flow.
 * When a flow ends because another tab was chosen, that choice is stored and the next flow runs on
 * the same menu. All flows of one opening share one ShopVisit.
 */
using System.Collections;
using Client.Ui.Views.Shop;
using Client.Ui.Views.Shop.Currency;

namespace Client.Scenarios.Shop;

/// <summary>One menu, on which the flow of one section runs at a time.</summary>
public sealed class ShopScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly ViewModels.Shop.ViewModel _viewModel = lobby.scenariosContext.shopViewModel;

    /// <summary>
    /// Active offers come first unless an ad slot for chips is ready; then the callers fall back to
    /// a currency tab.
    /// </summary>
    private bool hasOffersFirst => _viewModel.HasActiveOffers() && !_viewModel.HasReadySoftAdSlot();

    public IEnumerator OpenHardCurrencySectionProcess() => Process(SectionMode.Currency, TabMode.Hard);

    public IEnumerator OpenSoftCurrencySectionProcess() => Process(SectionMode.Currency, TabMode.Soft);

    public IEnumerator OpenCoreParametersBoostersSectionProcess() => Process(SectionMode.CoreParametersBoosters);

    /// <param name="offerKey">Doesn't choose the offer: the carousel begins with its first.</param>
    public IEnumerator OpenOffersSectionProcess(string offerKey) => Process(SectionMode.Offers);

    /// <summary>
    /// Chosen by hasOffersFirst, not by a stored section; the fallback is the chips tab.
    /// </summary>
    public IEnumerator OpenLastActiveSectionProcess() => hasOffersFirst ? Process(SectionMode.Offers) : OpenSoftCurrencySectionProcess();

    public IEnumerator OpenPriorityIapSectionProcess() => hasOffersFirst ? Process(SectionMode.Offers) : OpenHardCurrencySectionProcess();

    private IEnumerator Process(SectionMode sectionMode, TabMode? tabMode = null)
    {
        // Disposed when the flow ends, which releases the visit's event subscriptions.
        using var visit = new ShopVisit(lobby);
        // Must precede CreateSection, which reads the modes. Without a tab the stored one stays.
        _viewModel.sectionModeRepository.SetMode(sectionMode);
        if (tabMode != null)
            _viewModel.currencyViewModel.tabModeRepository.SetMode(tabMode.Value);
        var section = CreateSection(visit);
        // The context is made before the section's flow starts, as the menu needs it to open; the
        // flow itself then waits until the menu is shown.
        visit.Show(new(section.CreateContext(), _viewModel.GetBadgesCounterView(), [.. GetDisabledSections(visit)]));
        yield return section.Process();
        while (!visit.isLeft)
        {
            // Without this the repositories would still name the old section, and the new flow
            // would end at once as changed.
            visit.RememberSelection();
            section = CreateSection(visit);
            visit.menu.RefreshActiveSections(section.CreateContext());
            yield return section.Process();
        }
        visit.Hide();
    }

    /// <summary>
    /// Worked out once, as the shop opens.
    /// </summary>
    private IEnumerable<SectionMode> GetDisabledSections(ShopVisit visit)
    {
        if (!lobby.player.directCueCardBuyerModel.isActive)
            yield return SectionMode.Cues;
        if (visit.offers.currentKey == null)
            yield return SectionMode.Offers;
    }

    /// <summary>
    /// The Hard case must stand before the plain Currency case, which takes whatever tab is left.
    /// </summary>
    private SectionScenario CreateSection(ShopVisit visit) => _viewModel.sectionModeRepository.currentMode switch
    {
        SectionMode.Currency when _viewModel.currencyViewModel.tabModeRepository.currentMode == TabMode.Hard => new HardCurrencyTabScenario(visit),
        SectionMode.Currency => new SoftCurrencyTabScenario(visit),
        SectionMode.Offers => new OffersSectionScenario(visit),
        SectionMode.CoreParametersBoosters => new CoreParametersBoostersSectionScenario(visit),
        SectionMode.LootBoxes => new LootBoxesSectionScenario(visit),
        SectionMode.Cues => new CuesSectionScenario(visit),
        _ => throw new Exception("Unhandled Section type"),
    };
}
