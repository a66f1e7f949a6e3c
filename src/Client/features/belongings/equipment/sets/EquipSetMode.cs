namespace com.game.module.Equipment;

/// <summary>Tells when the player's sets change; the player's record keeps them.</summary>
public sealed class EquipSetMode : BaseMode<EquipSetMode>
{
    public const int UPDATE_SETLIST = 1, UPDATE_SET = 2;

    public void OnSwitchEquip(byte set)
    {
        MeVo.instance.EquipSet = set;
        DataUpdateWithParam(UPDATE_SET, set);
    }

    public void OnBuyEquipSet(List<byte> setList)
    {
        MeVo.instance.EquipSetList = setList;
        DataUpdateWithParam(UPDATE_SETLIST, setList);
    }
}
