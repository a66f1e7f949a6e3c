namespace com.game.module.Camp;

/// <summary>The yard in which elves lodge and gather experience as long as their board lasts.</summary>
public sealed partial class CampBackyardMode : BaseMode<CampBackyardMode>
{
    /// <summary>The lodgers have changed; the times have; 3 is left to scripts; experience has been collected.</summary>
    public const int UPDATE_CODE_1 = 1, UPDATE_CODE_2 = 2, UPDATE_CODE_3 = 3, UPDATE_CODE_4 = 4;

    public const int MostLodgers = 6;

    /// <summary>The subtypes of what lengthens the stay, and of what makes it bring more.</summary>
    public const int Board = 27, Booster = 28;

    /// <summary>Experience a minute without boosters, and the longest stay in seconds.</summary>
    public const uint BaseRate = 5, LongestStay = 72000;

    /// <summary>Each lodger's id and kind.</summary>
    public List<PKeyValue> elfCampHouseListMsg { get; private set; } = [];

    /// <summary>Its times are the seconds left of the stay, under the key 0, and of each booster, under its item.</summary>
    public ElfCampHouseInfoMsg_110_21 ElfCampHouseInfoMsg { get; private set; } = new();

    public bool IsElfCampHouseListById(uint id) => elfCampHouseListMsg.Exists(lodger => lodger.key == id);

    public void UpdateElfCampHouseListMsg(ElfCampHouseListMsg_110_20 msg)
    {
        elfCampHouseListMsg = msg.list;
        DataUpdate(UPDATE_CODE_1);
    }

    public void UpdateElfCampHouseInfoMsg(ElfCampHouseInfoMsg_110_21 msg)
    {
        ElfCampHouseInfoMsg = msg;
        DataUpdate(UPDATE_CODE_2);
    }

    public void UpdateElfCampHouseRewardMsg() => DataUpdate(UPDATE_CODE_4);
}
