namespace com.game.module.StarSoul;

// The souls that are chosen to be fed to a place.
public sealed partial class SoulStarView
{
    private readonly List<PGoods> strenMaterials = [];

    /// <summary>They are enough for the last level. From then on none is added, and none taken back.</summary>
    private bool isStrenFull;

    private bool TakesMaterials => equipPos != null && !isStrenFull && !Mode.isMaxLevel(equipPos) && equipPos.starSoulLvl < Mode.getMaxSoulStarLvl();

    /// <summary>Page by page, the chosen ones give way to those that the two filters allow.</summary>
    public void onStrenSelectAll()
    {
        if (winType != WindowType.soulStarStren) return;
        var wasRefused = false;
        for (var number = 1; number <= Mode.getMaxPage(); number++)
        {
            var souls = Mode.getSoulListByPage(number) ?? [];
            foreach (var soul in souls.FindAll(IsMaterial)) wasRefused |= !TryToggle(soul);
            foreach (var soul in souls.FindAll(IsSpare)) TryToggle(soul);
        }
        if (wasRefused) MessageManager.Show(Word("SoulStarView_100"));
        curPage = 1;
        updateList();
    }

    private static bool IsSpare(PGoods soul) => !soul.Soul.isLocked && soul.Soul.smeltLvl <= Mode.StarStrenLevelSelect && soul.Stars <= Mode.StarStrenStarSelect;

    private bool IsMaterial(PGoods soul) => strenMaterials.Exists(material => material.id == soul.id);

    private void ToggleMaterial(PGoods soul)
    {
        if (soul.Soul.isLocked) MessageManager.Show(Word("SoulStarView_200"));
        else if (TryToggle(soul)) SlotOf(soul)?.SetActive("selectIcon", IsMaterial(soul));
        else MessageManager.Show(Word("SoulStarView_100"));
    }

    private bool TryToggle(PGoods soul)
    {
        if (!TakesMaterials) return false;
        if (strenMaterials.RemoveAll(material => material.id == soul.id) == 0) strenMaterials.Add(soul);
        isStrenFull = strengthening.updateMaterials(strenMaterials);
        return true;
    }

    private void clearMaterials()
    {
        strenMaterials.Clear();
        foreach (var slot in items) slot.SetActive("selectIcon", false);
    }
}
