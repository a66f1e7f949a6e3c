using Lanternvale.ContentBuilder;

return args switch
{
    [] => Commands.Pack(),
    ["tree", var bundle] => Commands.PrintTree(bundle),
    ["atlas", var bundle, var picture] => Commands.SaveAtlas(bundle, picture),
    ["new", var view] => Commands.WriteFirstTemplate(view),
    _ => Commands.Fail("""
        ContentBuilder                            packs what has changed in content/ to build/content/
        ContentBuilder tree <bundle>              prints the objects of a panel
        ContentBuilder atlas <bundle> <file.png>  writes an atlas as a picture
        ContentBuilder new <view>                 writes a first template with the widgets that a view class declares
        """),
};
