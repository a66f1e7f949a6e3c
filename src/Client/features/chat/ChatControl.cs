namespace com.game.module.Chat;

[Unbuilt]
public sealed partial class ChatControl : BaseControl<ChatControl>
{
    public void ReqParise(ulong roleId, byte type, uint id) { }
    public void ReqShowEquip(uint id, byte chatType) { }
}

[Unbuilt]
public enum ChatType : byte { World = 1, Guild = 3, Team = 4, LaBa = 5 }
