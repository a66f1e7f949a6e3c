namespace com.game.module.SystemSetting;

// What the server keeps for the player, and the lines of the map: copies of it that run side by side.
public sealed partial class SystemSettingMode
{
    public readonly Dictionary<uint, uint> AllSeting = [];

    /// <summary>The line that the player is on.</summary>
    public uint My_instance { get; set; }

    /// <summary>The lines of this map, lowest number first.</summary>
    public List<uint> MyMap_instance { get; set => field = [.. value.Order()]; } = [];

    [At(RoleEntered.SystemSettings)]
    public void GetAllSystemSetting() => Send(Module_11.write_11_1());

    public void SetAllSystemSetting(uint key, uint value)
    {
        AllSeting[key] = value;
        Send(Module_11.write_11_2(key, value));
    }

    public void OnSettingAll(List<uint> keys, List<uint> values)
    {
        foreach (var (key, value) in keys.Zip(values)) AllSeting[key] = value;
    }

    /// <summary>Players count lines from 1. One that is not known counts as the first.</summary>
    public int getListNum(uint line) => Math.Max(0, MyMap_instance.IndexOf(line)) + 1;

    public void RequestMy_instance() => Send(Module_4.write_4_32());

    /// <summary>Asks to be taken to another line.</summary>
    public void RequestMyMap_instance(uint line) => Send(Module_4.write_4_33(MeVo.instance.mapId, line));
}
