namespace com.game.module.Trump;

// The dungeons that leave an item, as a list of entries.
public static partial class TrumpLogic
{
    /// <summary>From so many entries on, a list ends as soon as it has shown a closed dungeon.</summary>
    private const int EnoughSources = 4;

    /// <summary>Fills an entry for each dungeon, copying the first when there are too few, and returns the dungeons in that order.</summary>
    /// <param name="noneTips">Says what the item is for when no dungeon leaves it.</param>
    /// <param name="onClickFunc">The click of the entries that are added.</param>
    public static int[] SetFBInfo(List<SceneObject> fbList, int goodsId, Label? noneTips, VoidDelegate? onClickFunc, int showCopySubType)
    {
        var data = BaseDataMgr.instance;
        foreach (var entry in fbList) entry.SetActive(false);
        var sources = CopyMode.GetGoodsCopySource((uint)goodsId, int.MaxValue, showCopySubType);
        noneTips?.Object.SetActive(sources.Length == 0);
        if (sources.Length == 0) noneTips?.Text = data.Find<SysItemVo>((uint)goodsId)?.use_tips ?? "";
        var hasShownClosed = false;
        foreach (var (index, dungeon) in sources.Index())
        {
            if (index == fbList.Count)
            {
                fbList.Add(SceneObject.Copy(fbList[0], fbList[0].Parent));
                fbList[index].Get<Button>()!.onClick = onClickFunc;
            }
            var isOpen = CopyControl.Instance.IsCopyOpened((uint)dungeon);
            ShowSource(fbList[index], (uint)dungeon, isOpen);
            hasShownClosed |= !isOpen;
            if (hasShownClosed && index + 1 >= EnoughSources) break;
        }
        return sources;
    }

    private static void ShowSource(SceneObject entry, uint dungeon, bool isOpen)
    {
        var data = BaseDataMgr.instance;
        entry.Name = $"{dungeon}";
        entry.SetActive(true);
        entry.Get<Label>("num")!.Text = DungeonTree.Row(DungeonTree.Above(dungeon))?.name ?? "";
        entry.Get<Label>("name")!.Text = StringUtils.removeMiddleString(data.GetDataById<SysMapVo>(dungeon)?.name ?? "", ']', '·');
        var head = entry.Get<Sprite>("fbicn")!;
        head.Atlas = AtlasManager.Instance.GetAtlas(AtlasManager.MonsterHeadAtlas);
        head.SpriteName = uint.TryParse(DungeonTree.Row(dungeon)?.icon, out var master) ? $"{data.getSysMonsterVo(master)?.icon}" : "";
        var tips = entry.Get<Label>("tips")!;
        tips.Text = isOpen ? "" : Word("TrumpLogic_700");
        tips.Color = ColorConst.RED_COLOR;
        tips.Object.SetActive(!isOpen);
    }
}
