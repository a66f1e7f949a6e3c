namespace com.game.module.Friends;

/// <summary>Fills the piece "framed-head": a player's portrait in the frame that the player wears.</summary>
public static class FramedHead
{
    public static void Show(SceneObject head, ulong roleId, byte job, string customIcon, ushort photoFrame, bool isGrey = false)
    {
        var (face, frame) = (head.Get<Sprite>("icon")!, head.Get<Sprite>("background")!);
        HeadSpriteIcon.On(face.Object).SetInfo(roleId, job, customIcon);
        face.Grey = face.Get<Picture>()!.Grey = isGrey;
        var worn = BaseDataMgr.instance.Find<SysWardrobeVo>(photoFrame)?.resource_id ?? 0;
        frame.SetPhotoFrameIcon(worn);
        frame.Depth = face.Depth + (worn == 0 ? -1 : 1); // the plain frame is a plate behind the face
    }
}
