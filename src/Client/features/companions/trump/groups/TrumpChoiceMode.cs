namespace com.game.module.Trump;

/// <summary>Finds a treasure among the player's own, the rented ones, and those of other players, in this order.</summary>
public sealed partial class TrumpChoiceMode : BaseMode<TrumpChoiceMode>
{
    public const int DefaultSetSaved = 4, updateRentList = 100, updateCurActiveTrumps = 101;

    public List<PTrump> rentList { get; set; } = [];

    public void setRentList(List<PTrump> list, bool needCallUpdate)
    {
        rentList = list;
        if (needCallUpdate) DataUpdate(updateRentList);
    }

    public PTrump? findPTrumpById(uint id, List<PTrump> list) => list.Find(trump => trump.trumpId == id);

    public PTrump? getRentPTrumpById(uint id) => findPTrumpById(id, rentList);

    public PTrump? getPTrupFromRentList(uint id) => getRentPTrumpById(id);

    public TrumpVo? getTrumpVoById(uint id, TRUMP_GROUP_TYPE type) =>
        TrumpMode.Instance.GetTrumpById(id) ?? (getPTrumpById(id, type) is { } foreign ? TrumpLogic.CreateTrumpVo(foreign) : null);

    public PTrump? getPTrumpById(uint id, TRUMP_GROUP_TYPE type) =>
        TrumpMode.Instance.GetTrumpById(id)?.pTrump ?? getRentPTrumpById(id) ?? LingBaoGroupMode.Instance.getTheirTrump(type, id);

    /// <param name="isTrumpId">The entries name kinds, which nobody needs to own.</param>
    public bool checkTrumpListTitleEnough(List<uint> trumpList, int title, int count, bool isTrumpId, TRUMP_GROUP_TYPE type) =>
        trumpList.Count(id => (isTrumpId || getPTrumpById(id, type) != null) && BaseDataMgr.instance.GetSysTrump(id) != null) >= count;

    public bool checkTurmpListContains(List<uint> idList, uint trumpId, bool listIsTrumpId) =>
        idList.Contains(trumpId) && (listIsTrumpId || getPTrumpById(trumpId, TRUMP_GROUP_TYPE.NORMAL) != null);

    public bool checkGrounpListHaveTrump(TRUMP_GROUP_TYPE type, uint id) => LingBaoGroupMode.Instance.CheckIsInBattle(id, type);

    public void defTrumpSetSuccesd() => DataUpdate(DefaultSetSaved);
}

public sealed partial class TrumpChoiceControl : BaseControl<TrumpChoiceControl>
{
    /// <param name="petId">0 lets the one that is out rest.</param>
    public void PetFollow(uint petId) => LingBaoGroupControl.Instance.RequestActive(petId, (byte)(petId == 0 ? 0 : 1));
}
