"""Writes every generated table anew. The tasks come last: they follow a player who plays on the other tables."""
from battle import write as battle
from economy import write as economy
from goods import write as goods
from tasks import write as tasks

for topic in (economy, goods, battle, tasks):
    topic.main()
