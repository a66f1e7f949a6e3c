/*
 * Shows the account's heroes as slots, at least three, where a slot without a hero leads to
 * creation. InitRoles makes the slots, then ShowRoles fills them once the icon atlas is there; a
 * click goes through RoleSelect to SelectRole or to the creation. A slot's index is also the
 * hero's index in Account.LoginInfos, so both methods have to run again when that list grows, as
 * ChooseAgain does.
 */
namespace com.game.account;

// The heroes that the account has here, with room for more.
public sealed partial class RoleCreateView
{
    /// <summary>An account that has as many heroes can make no more.</summary>
    public const int FewestSlots = 3;

    [Child("select/anchor/role/ScrollView/Grid")] private Grid roleGrid;

    private readonly List<UIWidgetContainer> btnSelects = [];

    private void InitRoles()
    {
        btnSelects.Clear();
        // One hero gives three slots, five heroes give five.
        for (var i = 0; i < Math.Max(FewestSlots, Account.LoginInfos.Length); i++) btnSelects.Add(Slot(i));
        roleGrid.Reposition();
    }

    private UIWidgetContainer Slot(int index)
    {
        // Slots are found again by their number, so a second run adds only what is lacking. Copies
        // are made from the first slot, so the grid itself must hold a child named 0.
        var slot = roleGrid.Object.Find($"{index}") ?? SceneObject.Copy(btnSelects[0].Object, roleGrid.Object);
        slot.Name = $"{index}";
        var button = slot.Get<UIWidgetContainer>()!;
        button.onClick = _ => RoleSelect(index);
        return button;
    }

    private void ShowRoles(Atlas atlas)
    {
        for (var i = 0; i < btnSelects.Count; i++)
        {
            var slot = btnSelects[i].Object;
            var role = Account.LoginInfos.ElementAtOrDefault(i);
            // With two heroes the third slot stays visible and shows its add sign; slots from the
            // fourth on need a hero to be seen.
            slot.SetActive(role != null || i < FewestSlots);
            slot.Find("add")!.SetActive(role == null);
            var icon = slot.Get<Sprite>("icon")!;
            icon.Object.SetActive(role != null);
            icon.Atlas = atlas;
            icon.SpriteName = $"{role?.job}1";
            var name = slot.Get<Label>("lab_name")!;
            name.Text = role?.name ?? "";
            // Names stay hidden here; SelectRole shows the chosen hero's alone.
            name.Object.SetActive(false);
            slot.Find("reborn")!.SetActive(false);
            slot.Find("noReborn")!.SetActive(role != null);
            if (role != null) RoleRebornControl.setLvView(role.level, slot, "");
        }
    }

    private void RoleSelect(int index)
    {
        if (index < Account.LoginInfos.Length)
        {
            SelectRole(index);
            Report("RoleCreateView_1500", $"{index}");
            return;
        }
        ShowMode(OpenMode.CreateMode, "RoleCreateView_1600");
        RandomRole();
    }

    /// <summary>
    /// The index must be that of an existing hero, since its job is read from LoginInfos to set the
    /// stage.
    /// </summary>
    public void SelectRole(int index)
    {
        Account.selectIndex = index;
        Main.hasSelectRole = true;
        for (var i = 0; i < btnSelects.Count; i++)
        {
            Frame(btnSelects[i].Object, i == index);
            btnSelects[i].Object.Find("lab_name")!.SetActive(i == index);
        }
        job = Account.LoginInfos[index].job;
        UpdateJob();
    }

    private void ClickBack()
    {
        Report("RoleCreateView_1700");
        ShowMode(OpenMode.SelectMode, "RoleCreateView_1800");
        // Keeps the index within the list. An empty list would give -1, but ShowMode hides the
        // back button then, and ChooseAgain does not come here.
        SelectRole(Math.Min(Account.selectIndex, Account.LoginInfos.Length - 1));
    }
}
