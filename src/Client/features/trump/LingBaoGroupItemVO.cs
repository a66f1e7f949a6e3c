namespace com.game.module.Trump;

[Unbuilt]
public sealed partial class LingBaoGroupItemVO
{
    public uint lingbaoID;
    public List<uint> trumpIDList = [];
    public TRUMP_GROUP_TYPE groupType;
}

[Unbuilt]
public enum TRUMP_GROUP_TYPE { First = 1, Second, Temp, NORMAL }
