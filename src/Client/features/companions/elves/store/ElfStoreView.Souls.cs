using static com.game.module.Elf.ElfUpgradeView;

namespace com.game.module.Elf;

// A rare elf carries plain ones as its souls, in slots that others of its own kind have opened.
public sealed partial class ElfStoreView
{
    private const int MostSouls = 8;

    [Child("body/fulin")] private SceneObject fulin;
    [Child("body/fulin/items/item{0}", MostSouls)] private SceneObject[] soulNodes;
    [Child("body/fulin/btn_fulin")] private Button btn_Infofulin;
    [Child("body/fulin/btn_remove")] private Button btn_remove;

    /// <summary>The numbers of the slots that are open and empty, and of those still locked.</summary>
    private readonly List<uint> elfPos = [], gridPos = [];
    private ElfItem[] soulCells = [];

    private void InitSouls()
    {
        soulCells = ElfItem.On(soulNodes);
        btn_Infofulin.onClick = _ => FillSlots();
        btn_remove.onClick = _ => Control.EmptySouls(Chosen!);
    }

    private void ShowSouls(PElf elf, SysElfVo kind)
    {
        elfPos.Clear();
        gridPos.Clear();
        if (kind.qlty < ElfMode.SR) return;
        var step = kind.qlty == ElfMode.SSR ? 1 : 2; // with half as many slots, every other cell is one
        foreach (var (i, cell) in soulCells.Index())
        {
            cell.gameobject.SetActive(i % step == 0);
            if (i % step == 0) ShowSlot(cell, elf, (uint)(i / step));
        }
    }

    private void ShowSlot(ElfItem cell, PElf elf, uint slot)
    {
        var isLocked = slot >= elf.soulNum;
        var soul = isLocked ? null : elf.list.Find(soul => soul.pos == slot);
        cell.SetPElfVo(soul);
        cell.JiaObj(!isLocked && soul == null);
        cell.gameobject.Find("suo")!.SetActive(isLocked);
        if (soul != null)
        {
            cell.m_button.onClick = _ => Control.Send_110_16(elf.id, ElfControl.Pairs((slot, 0u)));
            return;
        }
        var (itsLike, need) = isLocked ? (gridPos, EELF_UPGRADE_TYPE.Advance) : (elfPos, EELF_UPGRADE_TYPE.Spirit);
        itsLike.Add(slot);
        cell.m_button.onClick = _ => ElfUpgradeView.Instance.OpenView(elf.id, itsLike, need);
    }

    private void FillSlots()
    {
        var souls = Mode.Spare(ElfMode.R).Select(static elf => elf.id).ToList();
        if (elfPos is []) MessageManager.Show(Word("ElfStoreView_700"));
        else if (souls is []) MessageManager.Show(Word("ElfStoreView_600"));
        else Control.Send_110_16(m_CurSelectID, ElfControl.Pairs(elfPos.Zip(souls)));
    }
}
