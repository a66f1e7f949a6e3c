namespace com.game.module.Equipment;

// A tab for each set that the player owns, and one for the next that is for sale.
public sealed partial class EquipSetView
{
    [Child("tab/grid")] private Grid tabGrid;
    [Child("tab/grid/0")] private Toggle firstTab;

    private readonly List<Toggle> tabs = [];

    private Toggle curTabel => tabs[curEquipSet - 1];

    private static uint[] Prices => BaseDataMgr.instance.GetSysPriceVos(PriceConst.SpareSets)?.diam ?? [];

    private static bool IsForSale(int tab) => tab >= MeVo.instance.EquipSetList.Count;

    private static uint PriceOf(int tab) => tab == 0 ? 0 : Prices[tab - 1];

    private void UpdateTab()
    {
        var count = 1 + Math.Min(Prices.Length, Math.Max(1, MeVo.instance.EquipSetList.Count));
        while (tabs.Count < count) AddTab(tabs.Count);
        foreach (var (index, tab) in tabs.Index())
        {
            tab.Object.SetActive(index < count);
            tab.FindChild("price")!.SetActive(IsForSale(index));
            tab.FindInChild<Label>("price")!.Text = $"{PriceOf(index)}";
        }
        tabGrid.Reposition();
        curEquipSet = (byte)Math.Clamp((int)curEquipSet, 1, count);
        curTabel.Value = true;
    }

    private void AddTab(int index)
    {
        var tab = index == 0 ? firstTab : SceneObject.Copy(firstTab.Object, tabGrid.Object).Get<Toggle>()!;
        tab.Object.Name = $"{index}";
        if (index > 0)
        {
            tab.FindInChild<Label>("label")!.Text = Word("EquipSetView_200") + index;
            tab.Value = false; // the first may have been on
        }
        tab.OnChange.Add(() =>
        {
            if (tab.Value && tab != curTabel) OnTabel(index);
        });
        tabs.Add(tab);
    }

    private void OnTabel(int index)
    {
        if (IsForSale(index))
        {
            curTabel.Value = true;
            WhileOpen.Choose(Word("EquipSetView_300", index, PriceOf(index)), () => Buy(index));
            return;
        }
        curEquipSet = (byte)(index + 1);
        Fill();
    }

    /// <summary>The answer to an earlier yes may have come meanwhile; the set after this one has another price.</summary>
    private static void Buy(int index)
    {
        if (IsForSale(index)) EquipSetControl.Instance.BuyEquipSet();
    }
}
