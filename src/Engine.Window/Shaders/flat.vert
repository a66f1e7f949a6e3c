#version 330
// Interface, world sprites and particles. Matrices are the engine's: a place stands on their left.
layout(location = 0) in vec3 place;
layout(location = 1) in vec2 spot;
layout(location = 2) in vec4 color;

uniform mat4 toClip;
uniform vec4 textureArea; // offset, scale
uniform vec4 tint;

out vec2 texel;
out vec4 paint;

#ifdef SPECIAL
uniform mat4 toPanel;
out vec2 panelPlace;
#endif

void main()
{
    gl_Position = vec4(place, 1) * toClip;
    texel = spot * textureArea.zw + textureArea.xy;
    paint = color * tint;
#ifdef SPECIAL
    panelPlace = (vec4(place, 1) * toPanel).xy;
#endif
}
