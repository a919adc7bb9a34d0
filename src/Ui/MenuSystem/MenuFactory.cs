/*
 * Creates menus by instantiating a template from the repository below _root. Both Construct and
 * Build must have run before Create, as they supply the repository and the _root transform.
 */
using Orvex;

namespace QuarnMobile.Ui.MenuSystem;

/// <summary>Copies the templates of menus below one canvas.</summary>
public sealed partial class MenuFactory : KelvoBehavior, IMenuFactory
{
    private Canvas _rootCanvas;
    private RectTransform _root;
    private IMenuPrefabsRepository _menuPrefabsRepository;

    public Canvas rootCanvas => _rootCanvas;

    public void Construct(IMenuPrefabsRepository menuPrefabsRepository) => _menuPrefabsRepository = menuPrefabsRepository;

    public T Create<T>() where T : BaseMenu => _menuPrefabsRepository.GetPrefab<T>().Instantiate(_root);
}
