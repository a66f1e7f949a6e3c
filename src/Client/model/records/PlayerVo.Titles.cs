using com.game.module.marry;
using com.game.module.Siege;

namespace com.game.vo;

// The titles over the player's name. Some maps show others than those that the player has chosen.
public partial class PlayerVo
{
    private const uint CastleHolder = 20415, CastleStormer = 20417;

    /// <summary>What is shown now.</summary>
    private readonly List<uint> list = [];

    /// <summary>The rank of fame, shown as one title more.</summary>
    public byte FameTitleId { get; set => Write(ref field, value); }

    /// <summary>While a store reviews the game nobody has a title.</summary>
    public List<uint> titleList
    {
        get => GameConfig.FuncMode == FUNCTION_MODE.TW_CHECK ? [] : field;
        set
        {
            Write(ref field, value);
            UpdateTitleInfo();
        }
    } = [];

    public void UpdateTitleInfo()
    {
        if (Controller == null) return;
        list.Clear();
        list.AddRange(TitlesHere());
        UpdateSpecial();
        list.Sort();
        if (Seen is not { } seen) return;
        seen.SetTitleId(list);
        seen.SetLoveName(loveName);
        seen.SetCollect(Collect);
        seen.SetScore(Score);
        seen.SetAtips(AchieveLvl);
        seen.SetHook(IsMeditation());
    }

    /// <summary>Both partners of the wedding that is going on bear its title.</summary>
    public void AddMarryTitle(List<uint> list)
    {
        if (Id == MarryMode.Instance.MarryIdA || Id == MarryMode.Instance.MarryIdB) list.Add(TitleConst.MARRY_TITLE);
    }

    /// <summary>Scripts may add titles here.</summary>
    public void UpdateSpecial() { }

    /// <summary>The player has been shown or hidden; what shows again is up to date.</summary>
    public void SetTitleActive(bool visible)
    {
        if (visible) UpdateTitleInfo();
    }

    private List<uint> TitlesHere()
    {
        var map = MapParser.Instance;
        if (map.IsLuanDou)
            return titleList.FindAll(static id => BaseDataMgr.instance.GetDataById<SysTitleVo>(id)?.type == TitleConst.TYPE_LUANDOU);
        if (map.IsSiege)
            return IsOfSide(1) ? [CastleHolder] : IsOfSide(2) ? [CastleStormer] : [];

        List<uint> titles = [];
        if (map.IsMarryMap) AddMarryTitle(titles);
        titles.AddRange(titleList.Where(id => !map.IsMarryMap || id == TitleConst.MARRY_TITLE));
        if (FameTitleId != 0) titles.Add(FameTitleId);
        return titles;
    }

    private bool IsOfSide(byte side) => guildId != 0 && SiegeMode.Instance.siegeList.GetValueOrDefault(side)?.guildId == guildId;
}
